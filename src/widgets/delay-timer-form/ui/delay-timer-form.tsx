/*
 * Collects either a duration until the start or a clock time for the finish, and submits both
 * times with the mode in force. One state object keeps the two times, so switching modes loses
 * neither. The mode picks the field to show through a table, and the same check serves the submit
 * and the message under the field.
 */
import {set} from 'date-fns/set';
import {useState} from 'react';
import {View} from 'react-native';
import {Button, PresetRow} from '@/shared/ui/molecules';
import {DateField} from '@/shared/ui/organisms';
import {type DelayTimerFormValues, validateFinishTime} from '../delay-time';

export type DelayTimerFormProps = {
  initialDelayType?: DelayTimerFormValues['delayType'];
  /** Without it only the start can be set. */
  programDutationMinutes?: number;
  isLoading?: boolean;
  onSubmit: (values: DelayTimerFormValues) => void;
};

/** When an appliance is to begin, or to be done. */
export const DelayTimerForm = ({
  initialDelayType = 'TO_START',
  programDutationMinutes = 0,
  isLoading,
  onSubmit,
}: DelayTimerFormProps) => {
  // The props seed this state once; a later `initialDelayType` changes nothing while the form is
  // mounted.
  const [values, setValues] = useState<DelayTimerFormValues>({
    delayType: initialDelayType,
    timeToStart: defaultToStartTime,
    timeToFinish: defaultToFinishTime,
  });
  // Set by the first submit and not cleared again, so errors stay hidden until then and follow
  // each change afterwards.
  const [isChecked, setIsChecked] = useState(false);
  const hasProgram = programDutationMinutes > 0;
  // The stored mode is overridden, not overwritten: a form opened with TO_FINISH and 0 minutes
  // acts as TO_START, and returns to TO_FINISH if a program length arrives.
  const delayType = hasProgram ? values.delayType : 'TO_START';
  const {name, label, hint} = timeFields[delayType];
  const time = values[name];

  const findError = () => {
    if (!time) return 'Обязательное поле';
    if (delayType === 'TO_FINISH') return validateFinishTime(time, programDutationMinutes);
  };
  const submit = () => {
    setIsChecked(true);
    if (!findError()) onSubmit({...values, delayType});
  };

  return (
    <View style={{flex: 1}}>
      {hasProgram && (
        <PresetRow
          secondary
          presets={delayVariants}
          activeId={delayType}
          onSelect={id => setValues({...values, delayType: id})}
        />
      )}
      <View style={{padding: 12, paddingTop: 24}}>
        <DateField
          mode="time"
          label={hasProgram ? label : 'Время старта'}
          placeholder="Не указано"
          value={time}
          onSelect={picked => setValues({...values, [name]: picked})}
          error={isChecked ? findError() : undefined}
          hint={hint}
        />
      </View>
      <Button size="large" mt="auto" mx={12} isLoading={isLoading} onPress={submit}>
        Запустить
      </Button>
    </View>
  );
};

/**
 * The defaults are made once, when the module loads. Their date may grow old, which does no harm
 * as long as readers take only hours and minutes: 01:00 is a delay of 60 minutes.
 */
const getHoursAndMinutes = (hours: number, minutes: number) => set(new Date(), {hours, minutes});
const defaultToStartTime = getHoursAndMinutes(1, 0);
const defaultToFinishTime = getHoursAndMinutes(12, 0);

const delayVariants = [
  {id: 'TO_START', title: 'Время до старта', caption: 'Начать готовить через'},
  {id: 'TO_FINISH', title: 'Время готовности', caption: 'Приготовить ко времени'},
] as const;

/**
 * `as const` keeps each `name` a literal key of the form's values, which lets `values[name]` be
 * typed as a time.
 */
const timeFields = {
  TO_START: {name: 'timeToStart', label: 'Время до старта', hint: undefined},
  TO_FINISH: {
    name: 'timeToFinish',
    label: 'Приготовить к',
    hint: 'Мультиварка завершит работу к назначенному времени',
  },
} as const;
