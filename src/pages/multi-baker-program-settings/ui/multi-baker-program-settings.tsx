/*
 * Lets a person set the cooking time and two extra options of a program, then submit them. The
 * page keeps nothing itself: values come in as props, each change goes out through its own
 * callback, and a control shows the new value only once the parent passes it back. onSubmit
 * carries no values, so the parent must already hold them.
 */
import {getTimeItem, getTimeList, type PickerItem} from '@/shared/lib/picker-lists';
import {Divider, Switch, Typography} from '@/shared/ui/atoms';
import {Button, TextItem} from '@/shared/ui/molecules';
import {OptionField} from '@/shared/ui/organisms';
import {FormPage, SeparatedElements} from '@/shared/ui/templates';

export type MultiBakerProgramSettingsProps = {
  cookingTimeHours: number;
  cookingTimeMinutes: number;
  isAutoHeating: boolean;
  isPreHeat: boolean;
  /**
   * When false, the time stays visible but can't be changed.
   */
  isTimeSettingAvailable: boolean;
  /**
   * When false, the switch is left out altogether, unlike the time field; the same goes for
   * isPreHeatAvailable.
   */
  isAutoHeatingAvailable: boolean;
  isPreHeatAvailable: boolean;
  onChangeCookingTime: (item: PickerItem) => void;
  onChangeAutoHeating: (isOn: boolean) => void;
  onChangePreHeat: (isOn: boolean) => void;
  onSubmit: () => void;
};

/**
 * The heading "Дополнительно" needs at least one of the two switches, so it never stands over
 * nothing.
 */
export const MultiBakerProgramSettings = (props: MultiBakerProgramSettingsProps) => (
  <FormPage
    footer={
      <Button size="large" onPress={props.onSubmit}>
        Установить программу
      </Button>
    }
  >
    <OptionField
      label="Время приготовления"
      placeholder="Выберите время приготовления"
      options={cookingTimeList}
      value={getTimeItem(props.cookingTimeHours, props.cookingTimeMinutes)}
      isDisabled={!props.isTimeSettingAvailable}
      onSelect={props.onChangeCookingTime}
    />
    {(props.isAutoHeatingAvailable || props.isPreHeatAvailable) && (
      <Typography variant="title2">Дополнительно</Typography>
    )}
    <SeparatedElements separatorComponent={Divider} mx="-12px">
      {props.isAutoHeatingAvailable && (
        <TextItem
          title="Автоподогрев"
          subCaption="Устройство продолжит поддеживать температуру после завершения программы"
          endAndronment={<Switch value={props.isAutoHeating} onValueChange={props.onChangeAutoHeating} />}
        />
      )}
      {props.isPreHeatAvailable && (
        <TextItem
          title="Разогрев панелей"
          subCaption="Автоматический разгрев панелей до оптимальной температуры"
          endAndronment={<Switch value={props.isPreHeat} onValueChange={props.onChangePreHeat} />}
        />
      )}
    </SeparatedElements>
  </FormPage>
);

/**
 * Minutes from 0:01 to 0:59, so a time of zero can't be picked. It may stand below the component,
 * which reads it only when rendered, after the module has run.
 */
const cookingTimeList = getTimeList({
  startHour: 0,
  startMinute: 1,
  endHour: 0,
  endMinute: 59,
  stepMinutes: 1,
});
