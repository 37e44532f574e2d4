/*
 * Draws a card of switches for the extra features of a humidifier. A fixed table ties each option
 * to its report key, title and icon; rows whose key is missing from dpMap are dropped, and the
 * rest read their value from the report. A press sends the option's own name with the negated
 * reported value, so the caller never handles report keys.
 */
import {getPropBoolean} from '@/shared/lib/props';
import type {IconName} from '@/shared/ui/icons';
import {SettingsCard, SwitchItem} from '@/widgets/settings-card';

export type HumidifierOptionsProps = {
  state?: object;
  /** Has a key for each thing that this humidifier can do. */
  dpMap: object;
  onChangeOption: (option: HumidifierOption, isOn: boolean) => void;
};

type HumidifierOption =
  | 'anion'
  | 'heat'
  | 'block'
  | 'switchled'
  | 'backlightswitch'
  | 'sterilization'
  | 'airdry'
  | 'humidityswitch';

export const HumidifierOptions = ({state, dpMap, onChangeOption}: HumidifierOptionsProps) => (
  <SettingsCard title="Дополнительные опции">
    {options
      .filter(({key}) => key in dpMap)
      .map(({option, key, title, icon, isOpposite = false}) => {
        // The value as reported, before any inversion. When humidity_switch is reported false, its
        // switch shows on, and a press sends true, the negated report rather than the negated
        // switch.
        const isOn = getPropBoolean(state, key, false);
        return (
          <SwitchItem
            key={key}
            title={title}
            icon={icon}
            value={isOn !== isOpposite}
            onChange={() => onChangeOption(option, !isOn)}
          />
        );
      })}
  </SettingsCard>
);

type Row = {
  option: HumidifierOption;
  /**
   * Looked up both in dpMap and in the report; it may differ from the option, as child_lock does
   * for block.
   */
  key: string;
  title: string;
  icon: IconName;
  /** The switch is on while the humidifier says off. */
  isOpposite?: boolean;
};

const options: Row[] = [
  {option: 'anion', key: 'anion', title: 'Ионизация', icon: 'IconIonisation'},
  {option: 'heat', key: 'heat', title: 'Теплый пар', icon: 'IconSteamHeat'},
  {option: 'block', key: 'child_lock', title: 'Блокировка устройства', icon: 'IconLockOnLock'},
  {option: 'switchled', key: 'switch_led', title: 'Включение подсветки', icon: 'IconLightOn'},
  {
    option: 'backlightswitch',
    key: 'backlight_switch',
    title: 'Выключение подсветки передней панели',
    icon: 'IconLightOff',
  },
  {option: 'sterilization', key: 'sterilization', title: 'УФ стериализация', icon: 'IconUv'},
  {option: 'airdry', key: 'air_dry', title: 'Сухой воздух', icon: 'IconSteamHeat'},
  {
    option: 'humidityswitch',
    key: 'humidity_switch',
    title: 'Усиленный режим влажности',
    icon: 'IconWaterdropsMax',
    isOpposite: true,
  },
];
