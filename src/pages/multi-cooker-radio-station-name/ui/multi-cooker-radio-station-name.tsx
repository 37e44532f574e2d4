/*
 * Edits the name of a radio station in a form with a single field. Saving runs the field's rules
 * first, and onStationSave is called if they pass.
 */
import {useForm} from 'react-hook-form';
import {getNameValidator} from '@/shared/lib/validators';
import {FormField, filled} from '@/shared/ui/form';
import {Button} from '@/shared/ui/molecules';
import {FormPage} from '@/shared/ui/templates';

export type MultiCookerRadioStationNameProps = {
  /** What the field starts with. */
  stationName: string;
  /** Its own name is one of them. */
  existedStations: string[];
  /** Gets the name as it was typed. */
  onStationSave: (stationName: string) => void;
};

/**
 * This rule comes first in the list, ahead of the check against existing names.
 */
const isGiven = filled('Имя станции не может быть пустым');
const checkName = getNameValidator({alreadyExistMsg: 'Станция с таким именем уже есть'});

export const MultiCookerRadioStationName = ({
  stationName,
  existedStations,
  onStationSave,
}: MultiCookerRadioStationNameProps) => {
  // The field starts with the given name, and isDirty compares against it. Typing the old name
  // back disables the button again, so the station's own unchanged name cannot be submitted as a
  // duplicate.
  const {control, formState, handleSubmit} = useForm({defaultValues: {stationName}});
  return (
    <FormPage
      footer={
        <Button
          size="large"
          mb="4px"
          disabled={!formState.isDirty}
          onPress={handleSubmit(values => onStationSave(values.stationName))}
        >
          Сохранить
        </Button>
      }
    >
      <FormField
        name="stationName"
        control={control}
        rules={[isGiven, name => checkName(name, existedStations)]}
        placeholder="Введите название станции"
        sx={{mt: 24}}
        maxLength={20}
        autoCorrect={false}
        spellCheck={false}
      />
    </FormPage>
  );
};
