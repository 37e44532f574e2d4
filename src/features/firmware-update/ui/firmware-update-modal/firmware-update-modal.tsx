/*
 * Shows how far a firmware update has come, in a bottom modal whose content follows from the
 * status. A table gives each status its title, description, spinner and buttons; a button names
 * the callback that it calls, and the component looks that up among its props. It keeps no state
 * of its own, so a press closes the modal only when the caller answers with NOT_REQUESTED.
 */
import {Box, Spinner, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {BottomModalTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import type {FirmwareUpdateStatus} from '../../status';

/**
 * These names are both props of the modal and values of calls in the table, so a misspelt one does
 * not compile.
 */
type Callback = 'onSuccess' | 'onRetry' | 'onDismiss';

/**
 * All three callbacks are required, though a single status uses two of them at most.
 */
type FirmwareUpdateModalProps = Record<Callback, () => void> & {
  status: FirmwareUpdateStatus;
  /** Of the download. */
  percent: number;
};

type Message = {
  /**
   * While LOADING, the percent is added to it: 42 gives "Загрузка обновления... 42%".
   */
  title: string;
  description: string;
  /**
   * Shows the spinner. The two statuses that set it have no buttons, so the user can but wait.
   */
  isBusy?: boolean;
  /** The first one is red. */
  buttons?: {title: string; calls: Callback}[];
};

/**
 * A status that is added to FirmwareUpdateStatus does not compile until it has a message here;
 * NOT_REQUESTED is the one that shows no modal.
 */
const messages: Record<Exclude<FirmwareUpdateStatus, 'NOT_REQUESTED'>, Message> = {
  LOADING: {
    title: 'Загрузка обновления...',
    description:
      'Не выключайте приложение. Подождите пока устройство обновится, чтобы продолжить им пользоваться.',
    isBusy: true,
  },
  INSTALLING: {
    title: 'Обновление устройства...',
    description:
      'Не выключайте приложение. Подождите пока устройство обновится, чтобы продолжить им пользоваться',
    isBusy: true,
  },
  SUCCESS: {
    title: 'Устройство обновлено',
    description: 'Теперь вы можете пользоваться устройством',
    buttons: [{title: 'Хорошо', calls: 'onSuccess'}],
  },
  FAILED: {
    title: 'Устройство не обновилось',
    description:
      'Во время обновления произошла ошибка. Вы можете попробовать установить обновление ещё раз или попробовать позже',
    buttons: [
      {title: 'Попробовать снова', calls: 'onRetry'},
      {title: 'Позже', calls: 'onDismiss'},
    ],
  },
};

/** Only its buttons close it: an appliance that is being updated can't be used. */
export const FirmwareUpdateModal = ({status, percent, ...callbacks}: FirmwareUpdateModalProps) => {
  const {text} = useTheme().palette;
  // Without a message the template is told to hide and gets no content.
  const message = status === 'NOT_REQUESTED' ? undefined : messages[status];
  return (
    <BottomModalTemplate isVisible={message !== undefined} swipeEnabled={false} aria-label={message?.title}>
      {message && (
        <Box px={12} pb={16} style={{gap: 16}}>
          {message.isBusy && (
            <Box alignItems="center">
              <Spinner />
            </Box>
          )}
          <Typography variant="h1">
            {status === 'LOADING' ? `${message.title} ${percent}%` : message.title}
          </Typography>
          <Typography variant="text2" color={text.secondary}>
            {message.description}
          </Typography>
          {message.buttons && (
            <Box style={{gap: 8}}>
              {message.buttons.map(({title, calls}, index) => (
                <Button
                  key={calls}
                  size="large"
                  color={index ? 'secondary' : 'primary'}
                  onPress={callbacks[calls]}
                >
                  {title}
                </Button>
              ))}
            </Box>
          )}
        </Box>
      )}
    </BottomModalTemplate>
  );
};
