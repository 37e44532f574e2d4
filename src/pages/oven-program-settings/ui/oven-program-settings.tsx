/*
 * Renders the settings of an oven program, either before it starts or while it runs. The parent
 * owns every value: a control calls its handler, and the new value comes back through the props.
 * From temperature, cooking time and time already worked the page derives the hints, the times on
 * offer and whether the last minutes have begun, which lifts some of the locks. useSubmitButton
 * watches the same settings to decide when the button appears, and Further holds the options below
 * the two pickers.
 */
import {useMemo} from 'react';
import {
  cookingTimesFor,
  HeatType,
  type HeatTypeProps,
  hintsFor,
  isInLastMinutes,
  KEEPS_WARM_FROM,
  needsBothHeaters,
  type OvenProduct,
  temperaturesFor,
} from '@/entities/oven';
import {getTemperatureItem, getTimeItem, type PickerItem} from '@/shared/lib/picker-lists';
import {joinTime} from '@/shared/lib/time';
import {Box, Divider, Switch, Typography} from '@/shared/ui/atoms';
import {Button, TextItem} from '@/shared/ui/molecules';
import {OptionField} from '@/shared/ui/organisms';
import {FormPage, SeparatedElements} from '@/shared/ui/templates';
import {OvenProgramIngredients} from './oven-program-ingredients/oven-program-ingredients';
import {useSubmitButton} from './use-submit-button';

export type OvenProgramSettingsProps = {
  productsList: OvenProduct[];
  productId: string;
  temperature: number;
  /**
   * Together with cookingTimeMinutes it makes one duration. The picker takes the two apart, and
   * the calculations take them joined.
   */
  cookingTimeHours: number;
  cookingTimeMinutes: number;
  /** Minutes that the program has worked. */
  workingTime: number;
  heatType: HeatTypeProps['heatType'];
  isGrill: boolean;
  isConvection: boolean;
  isAutoHeating: boolean;
  /**
   * A temperature or time that is not available stays visible but disabled, while heat type, grill
   * and convection lose their row altogether.
   */
  isTemperatureSettingAvailable: boolean;
  isTimeSettingAvailable: boolean;
  isHeatTypeSettingAvailable: boolean;
  isGrillSettingAvailable: boolean;
  isConvectionAvailable: boolean;
  /** Not every model can be told whether to keep the food warm. */
  isAutoHeatingSettingAvailable?: boolean;
  /** The program runs, or waits for its time. */
  isChangeMode: boolean;
  onSetProgram: (product: OvenProduct) => void;
  onChangeTemperature: (item: PickerItem) => void;
  onChangeCookingTime: (item: PickerItem) => void;
  onChangeHeatType: HeatTypeProps['onPress'];
  onChangeGrill: (isOn: boolean) => void;
  onChangeConvection: (isOn: boolean) => void;
  onChangeAutoHeating: (isOn: boolean) => void;
  onSubmit: () => void;
};

export const OvenProgramSettings = (props: OvenProgramSettingsProps) => {
  const {temperature, workingTime, heatType, isChangeMode} = props;
  // One number of minutes, so 1 hour 30 minutes becomes 90 and can be set against workingTime.
  const cookingTime = joinTime({hours: props.cookingTimeHours, minutes: props.cookingTimeMinutes});
  // Opens temperature and time and brings back the rows for heat type and grill, even when their
  // flags say unavailable. Convection and keeping warm do not depend on it.
  const isFree = isInLastMinutes({cookingTime, workingTime});
  const hints = hintsFor({temperature, cookingTime, workingTime}, props);
  // In change mode the button appears at the first difference from the settings of the first
  // render and then stays: going from 150 to 160 and back to 150 does not hide it. Outside change
  // mode it is always visible.
  const {isSubmitButtonVisible, submitButtonText} = useSubmitButton({...pickSettings(props), cookingTime});
  // Builds the list of times again only when one of the four inputs changes, so unrelated renders
  // hand the same array to the picker. A new workingTime does count, since the list depends on it.
  const times = useMemo(
    () => cookingTimesFor({temperature, cookingTime, workingTime, isChangeMode}),
    [temperature, cookingTime, workingTime, isChangeMode],
  );
  return (
    <FormPage
      footer={
        isSubmitButtonVisible && (
          <Button size="large" onPress={props.onSubmit}>
            {submitButtonText}
          </Button>
        )
      }
    >
      <Box mx="-12px">
        <OvenProgramIngredients
          ingredients={props.productsList}
          activeIngredient={props.productId}
          disabled={isChangeMode}
          onPress={props.onSetProgram}
        />
      </Box>
      <OptionField
        label="Температура"
        placeholder="Выберите температуру"
        options={temperaturesFor(heatType)}
        value={getTemperatureItem(temperature)}
        hint={hints.temperature}
        isDisabled={!isFree && !props.isTemperatureSettingAvailable}
        onSelect={props.onChangeTemperature}
      />
      <OptionField
        label="Время приготовления"
        placeholder="Выберите время приготовления"
        options={times}
        value={getTimeItem(props.cookingTimeHours, props.cookingTimeMinutes)}
        hint={hints.cookingTime}
        isDisabled={!isFree && !props.isTimeSettingAvailable}
        onSelect={props.onChangeCookingTime}
      />
      <Further {...props} isFree={isFree} />
    </FormPage>
  );
};

/**
 * The hook compares each field it is given, apart from isChangeMode. With all the props passed, a
 * new workingTime or a newly created handler would count as a change and bring up the button
 * though no setting was touched. The cooking time is left out here because the caller adds it
 * already joined.
 */
const pickSettings = (props: OvenProgramSettingsProps) => {
  const {isChangeMode, temperature, heatType, isGrill, isConvection, isAutoHeating} = props;
  return {isChangeMode, temperature, heatType, isGrill, isConvection, isAutoHeating};
};

/**
 * Draws the optional settings. Rows for heat type, grill and convection come and go, while the one
 * for keeping warm is always there and is at most disabled.
 */
const Further = ({isFree, ...props}: OvenProgramSettingsProps & {isFree: boolean}) => {
  // Absent means available: a parent has to pass false explicitly to block the switch for keeping
  // warm.
  const {temperature, heatType, isAutoHeatingSettingAvailable = true} = props;
  // The comparison is strict, so at exactly KEEPS_WARM_FROM the switch is usable. Below it the
  // switch is disabled and the caption tells the reason.
  const isTooCool = temperature < KEEPS_WARM_FROM;
  return (
    <>
      <Typography variant="title2">Дополнительно</Typography>
      <SeparatedElements separatorComponent={Divider} mx="-12px">
        {(isFree || props.isHeatTypeSettingAvailable) && (
          <Box p={12} style={{gap: 8}}>
            <Typography variant="text1">Тип нагрева</Typography>
            <HeatType
              heatType={heatType}
              disabled={needsBothHeaters(temperature)}
              onPress={props.onChangeHeatType}
            />
          </Box>
        )}
        {(isFree || props.isGrillSettingAvailable) && (
          <TextItem
            title="Гриль"
            endAndronment={<Switch value={props.isGrill} onValueChange={props.onChangeGrill} />}
          />
        )}
        {props.isConvectionAvailable && (
          <TextItem
            title="Конвекция"
            endAndronment={<Switch value={props.isConvection} onValueChange={props.onChangeConvection} />}
          />
        )}
        <TextItem
          title="Автоподогрев"
          subCaption={
            isTooCool
              ? 'Автоподогрев работает при температуре 80°С и выше'
              : 'Устройство продолжит поддеживать температуру после завершения программы'
          }
          endAndronment={
            <Switch
              value={props.isAutoHeating}
              disabled={isTooCool || !isAutoHeatingSettingAvailable}
              onValueChange={props.onChangeAutoHeating}
            />
          }
        />
      </SeparatedElements>
    </>
  );
};
