/*
 * Puts the colour picker inside the lighting switch and chooses the notice to go with it. Being
 * busy outranks being off, so a light that is both shows just the text about waiting for the
 * program. A light that is on and free gets no notice.
 */
import {ColorPicker, type ColorPickerProps} from '@/shared/ui/molecules';
import {Lighting} from '@/widgets/lighting';

export type LightingCardProps = ColorPickerProps & {
  /** The kettle has a program to finish first. */
  isLightingUnavailable?: boolean;
  isLightingOn: boolean;
  onChangeLighting: (isOn: boolean) => void;
};

export const LightingCard = ({
  isLightingUnavailable,
  isLightingOn,
  onChangeLighting,
  ...picker
}: LightingCardProps) => (
  <Lighting
    isOn={isLightingOn}
    isBusy={isLightingUnavailable}
    onSwitch={onChangeLighting}
    notice={isLightingUnavailable ? busy : !isLightingOn && off}
  >
    <ColorPicker {...picker} />
  </Lighting>
);

const busy = {
  title: 'Дождитесь завершения программы',
  subCaption: 'Вы сможете изменить настройки подсветки после того как устройство завершит текущую программу',
};

const off = {
  title: 'Подсветка отключена',
  subCaption: 'Чтобы настроить яркость, скорость и цвета подсветки, необходимо ее включить',
};
