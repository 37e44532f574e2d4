export {
  type BottomModalHandle,
  BottomModalTemplate,
  type BottomModalTemplateProps,
} from './bottom-modal-template';
export {Modal, type ModalProps} from './modal';
export {ModalBody, type ModalBodyProps} from './modal-body';
export {ModalTouchableHack} from './modal-touchable-hack';
export type {Swipe} from './use-swipe';
