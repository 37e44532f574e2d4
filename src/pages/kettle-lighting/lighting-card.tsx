import {Switch} from '@/shared/ui/atoms';
import {ColorPicker, type ColorPickerProps, TextItem} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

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
  <CardWithActions
    color="primary"
    title="Подсветка"
    endAndronment={
      <Switch value={isLightingOn} disabled={isLightingUnavailable} onValueChange={onChangeLighting} />
    }
  >
    {isLightingUnavailable ? (
      <Notice
        title="Дождитесь завершения программы"
        subCaption="Вы сможете изменить настройки подсветки после того как устройство завершит текущую программу"
      />
    ) : isLightingOn ? (
      <ColorPicker {...picker} />
    ) : (
      <Notice
        title="Подсветка отключена"
        subCaption="Чтобы настроить яркость, скорость и цвета подсветки, необходимо ее включить"
      />
    )}
  </CardWithActions>
);

const Notice = (texts: {title: string; subCaption: string}) => (
  <TextItem
    {...texts}
    isBlock
    variant="bold"
    startIcon={{name: 'IconInformationInfoRound', color: 'disable'}}
  />
);
