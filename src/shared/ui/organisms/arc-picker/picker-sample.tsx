import {type ComponentType, useState} from 'react';
import {Box} from '../../atoms';
import {Button} from '../../molecules';
import {useTheme} from '../../theme';
import type {ArcPickerProps} from './arc-picker';

type Props = ArcPickerProps & {
  Picker: ComponentType<ArcPickerProps>;
  /** What the picker measures, in the accusative. */
  measured: string;
};

/** A picker as its stories show it: what it picks is given back, and the measured value can be changed. */
export const PickerSample = ({Picker, measured, ...args}: Props) => {
  const [value, setValue] = useState(45);
  const [currentValue, setCurrentValue] = useState(40);
  const {background} = useTheme().palette;
  const scale = {minValue: 35, maxValue: 100, maxSetValue: 90};
  return (
    <Box flex={1} alignItems="center" justifyContent="center" backgroundColor={background.additional}>
      <Picker {...args} {...scale} value={value} currentValue={currentValue} onChange={setValue} />
      <Button variant="text" onPress={() => setCurrentValue(currentValue + 1)}>
        Увеличить текущую {measured}
      </Button>
      <Button variant="text" onPress={() => setCurrentValue(currentValue - 1)}>
        Уменьшить текущую {measured}
      </Button>
    </Box>
  );
};
