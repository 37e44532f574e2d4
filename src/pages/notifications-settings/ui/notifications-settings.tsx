/*
 * Renders a card with one main switch for push notifications and a checkbox for each kind of them.
 * The page keeps no state: values come in through the props, and a change goes out through the
 * matching handler, so a control shows its new value once the parent passes it back.
 */
import {getInsets} from '@/shared/lib/insets';
import {Divider} from '@/shared/ui/atoms';
import {Checkbox, ResponsiveSwitch, TextItem} from '@/shared/ui/molecules';
import {CardWithActions, PageTemplate, SeparatedElements} from '@/shared/ui/templates';

type Switch = (isOn: boolean) => void;

export type NotificationsSettingsProps = {
  /**
   * Rules over the three kinds: while it is false their checkboxes are disabled, yet each goes on
   * showing its own value.
   */
  isNotificationsEnabled: boolean;
  isSystemNotificationEnabled: boolean;
  isMarketingNotificationEnabled: boolean;
  isDeviceNotificationEnabled: boolean;
  /**
   * Reaches only the main switch. The checkboxes stay usable during loading if notifications are
   * enabled.
   */
  isNotificationsLoading: boolean;
  onSwitchNotifications: Switch;
  onSwitchSystemNotifications: Switch;
  onSwitchMarketingNotifications: Switch;
  onSwitchDeviceNotifications: Switch;
};

export const NotificationsSettings = (props: NotificationsSettingsProps) => {
  // Each row holds a title, a value and the handler for that same value, so the three must be kept
  // together. The title also serves as the React key and has to be unique.
  const kinds: [string, boolean, Switch][] = [
    ['Системные уведомления', props.isSystemNotificationEnabled, props.onSwitchSystemNotifications],
    ['Рекламные уведомления', props.isMarketingNotificationEnabled, props.onSwitchMarketingNotifications],
    ['Уведомления от устройств', props.isDeviceNotificationEnabled, props.onSwitchDeviceNotifications],
  ];
  return (
    <PageTemplate
      isScrollable
      backgroundVariant="additional"
      scrollViewProps={{contentContainerStyle: {padding: 12}}}
    >
      <CardWithActions
        title="PUSH-УВЕДОМЛЕНИЯ"
        color="primary"
        endAndronment={
          <ResponsiveSwitch
            value={props.isNotificationsEnabled}
            loading={props.isNotificationsLoading}
            onValueChange={props.onSwitchNotifications}
          />
        }
      >
        <SeparatedElements separatorComponent={Divider}>
          {kinds.map(([title, value, onChange]) => (
            <TextItem
              key={title}
              title={title}
              startAndronment={
                <Checkbox
                  value={value}
                  isDisabled={!props.isNotificationsEnabled}
                  hitSlop={getInsets(12)}
                  onChange={onChange}
                />
              }
            />
          ))}
        </SeparatedElements>
      </CardWithActions>
    </PageTemplate>
  );
};
