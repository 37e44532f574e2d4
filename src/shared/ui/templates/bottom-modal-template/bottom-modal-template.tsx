import {type ReactNode, type Ref, useImperativeHandle, useState} from 'react';
import {View} from 'react-native';
import {Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {Grabber} from '../grabber';
import {Modal, type ModalProps} from './modal';
import {ModalBody, type ModalBodyProps} from './modal-body';

export type BottomModalHandle = {showModal: () => void; hideModal: () => void};

export type BottomModalTemplateProps = Omit<ModalProps, 'isVisible'> &
  ModalBodyProps & {
    ref?: Ref<BottomModalHandle>;
    title?: string;
    hasNotch?: boolean;
    /** Draws what opens the modal, in the template's place. */
    render?: (show: () => void) => ReactNode;
    /** The modal is closed, or, where the caller holds `isVisible`, asks to be. */
    onClose?: () => void;
    /** Takes the visibility out of the template's hands. */
    isVisible?: boolean;
  };

/**
 * The app's one modal: a panel that rises from the lower edge. Nothing of it is there before it first opens, so that a page
 * pays only for the modals that somebody looks at.
 */
export const BottomModalTemplate = ({
  ref,
  title,
  hasNotch = true,
  scrollable,
  sx,
  children,
  render,
  onClose,
  onBackdropPress,
  onBackButtonPress,
  onSwipeComplete,
  isVisible: isHeldOpen,
  ...modalProps
}: BottomModalTemplateProps) => {
  const {primary} = useTheme().palette.background;
  const [isOpen, setIsOpen] = useState(false);
  const isVisible = isHeldOpen ?? isOpen;
  const [wasOpened, setWasOpened] = useState(false);
  if (isVisible && !wasOpened) setWasOpened(true);
  const showModal = () => setIsOpen(true);
  const hideModal = () => {
    setIsOpen(false);
    onClose?.();
  };
  const closingFirst =
    <Args extends unknown[]>(listener?: (...args: Args) => void) =>
    (...args: Args) => {
      hideModal();
      listener?.(...args);
    };
  useImperativeHandle(ref, () => ({showModal, hideModal}));
  return (
    <>
      {render?.(showModal)}
      {wasOpened && (
        <Modal
          aria-label={title}
          {...modalProps}
          isVisible={isVisible}
          onBackdropPress={closingFirst(onBackdropPress)}
          onBackButtonPress={closingFirst(onBackButtonPress)}
          onSwipeComplete={closingFirst(onSwipeComplete)}
        >
          <View
            style={{
              flexShrink: 1,
              borderTopLeftRadius: 12,
              borderTopRightRadius: 12,
              backgroundColor: primary,
            }}
          >
            {hasNotch && <Grabber spaceBelow={16} />}
            {title && (
              <Typography variant="h1" px={12}>
                {title}
              </Typography>
            )}
            <ModalBody scrollable={scrollable} sx={sx}>
              {children}
            </ModalBody>
          </View>
        </Modal>
      )}
    </>
  );
};
