import {BaseCard} from '@/shared/ui/atoms';
import {SettingsCard, SwitchItem} from '@/widgets/settings-card';

export type AirCleanerSettingsProps = {
  /** Has a key for each thing that this air cleaner can do. */
  dpMap: object;
  isUvLamp: boolean;
  isAutoFanSpeed: boolean;
  disabled: boolean;
  onChangeUvLamp: (isOn: boolean) => void;
  onChangeAutoFanSpeed: (isOn: boolean) => void;
};

export const AirCleanerSettings = ({dpMap, disabled, ...props}: AirCleanerSettingsProps) => (
  <>
    {'uv' in dpMap && (
      <BaseCard color="secondary">
        <SwitchItem
          title="УФ-Лампа"
          subCaption="Дезинфекция воздуха"
          icon="IconUv"
          value={props.isUvLamp}
          disabled={disabled}
          onChange={props.onChangeUvLamp}
        />
      </BaseCard>
    )}
    <SettingsCard title="Настройки Скорости">
      {'fan_speed_enum' in dpMap && (
        <SwitchItem
          title="Автоматически"
          subCaption="Рекомендуемый режим"
          icon="IconAutoFlow"
          value={props.isAutoFanSpeed}
          disabled={disabled}
          onChange={props.onChangeAutoFanSpeed}
        />
      )}
    </SettingsCard>
  </>
);
