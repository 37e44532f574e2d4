export {
  type BottomModalHandle,
  BottomModalTemplate,
  type BottomModalTemplateProps,
} from './bottom-modal-template';
export {Modal} from './modal';
export {ModalBody} from './modal-body';
export {ModalTouchableHack} from './modal-touchable-hack';
