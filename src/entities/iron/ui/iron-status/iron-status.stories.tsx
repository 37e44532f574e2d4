/*
 * Shows the iron's status with two rows of buttons beneath, one for the state and one for the
 * direction. Each button sets local state, which goes straight to IronStatus, so the turn between
 * directions can be watched, as can its absence when the iron is not available.
 */
import {useState} from 'react';
import {Box} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {IronStatus, type IronStatusProps} from './iron-status';

export default {title: 'entities/iron/ui/IronStatus', component: IronStatus};

export const IronStatusStory = () => {
  const [state, setState] = useState<IronStatusProps['state']>('ON');
  const [direction, setDirection] = useState<IronStatusProps['direction']>('UP');
  return (
    <Box flex={1} p={12} justifyContent="flex-end">
      <IronStatus state={state} direction={direction} />
      <Choices choices={states} onChoose={setState} />
      <Choices choices={directions} onChoose={setDirection} />
    </Box>
  );
};

/**
 * The const assertion keeps the literal types, so that Choices infers a value that setState
 * accepts instead of a plain string.
 */
const states = [
  ['Включен', 'ON'],
  ['Выключен', 'OFF'],
  ['Недоступен', 'NOT_AVAILABLE'],
] as const;

const directions = [
  ['Верх', 'UP'],
  ['Низ', 'DOWN'],
  ['Лево', 'LEFT'],
  ['Право', 'RIGHT'],
] as const;

type ChoicesProps<Value> = {
  choices: readonly (readonly [string, Value])[];
  onChoose: (value: Value) => void;
};

/**
 * The comma after Value keeps the parser from reading the type parameter as a JSX tag.
 */
const Choices = <Value,>({choices, onChoose}: ChoicesProps<Value>) => (
  <Box flexDirection="row" justifyContent="center">
    {choices.map(([title, value]) => (
      <Button key={title} variant="text" color="additional" onPress={() => onChoose(value)}>
        {title}
      </Button>
    ))}
  </Box>
);
