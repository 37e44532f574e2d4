import {Switch} from '@/shared/ui/atoms';
import type {IconName} from '@/shared/ui/icons';
import {TextItem, type TextItemProps} from '@/shared/ui/molecules';

type SwitchItemProps = Pick<TextItemProps, 'title' | 'subCaption' | 'iconBgColor'> & {
  icon: IconName;
  /** What the switch shows, whatever it was flipped to. */
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
};

/** A setting of an appliance that is on or off. */
export const SwitchItem = ({
  icon,
  iconBgColor = 'primary',
  value,
  disabled,
  onChange,
  ...texts
}: SwitchItemProps) => (
  <TextItem
    {...texts}
    variant="bold"
    iconBgColor={iconBgColor}
    startIcon={{name: icon, color: 'accent'}}
    endAndronment={<Switch value={value} disabled={disabled} onValueChange={onChange} />}
  />
);
