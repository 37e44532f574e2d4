import {useRef} from 'react';
import {Box} from '../../atoms';
import {Button} from '../../molecules';
import {type BottomModalHandle, BottomModalTemplate, type BottomModalTemplateProps} from '../../templates';

type ConfirmModalProps = Pick<
  BottomModalTemplateProps,
  'aria-label' | 'render' | 'swipeEnabled' | 'children'
> & {
  onApply: () => void;
};

/** A choice in a bottom modal that counts once it is applied. Closing the modal by any other way cancels it. */
export const ConfirmModal = ({onApply, children, ...modalProps}: ConfirmModalProps) => {
  const modal = useRef<BottomModalHandle>(null);
  const hide = () => modal.current?.hideModal();
  const apply = () => {
    onApply();
    hide();
  };
  return (
    <BottomModalTemplate {...modalProps} ref={modal} backdropOpacity={0} hasNotch={false}>
      <Box flexDirection="row" justifyContent="space-between">
        <Button variant="text" color="additional" onPress={hide}>
          Отменить
        </Button>
        <Button variant="text" color="additional" onPress={apply}>
          Применить
        </Button>
      </Box>
      {children}
    </BottomModalTemplate>
  );
};
