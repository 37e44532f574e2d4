import {useEffect, useRef} from 'react';
import {Box} from '../../atoms';
import {Wheel} from '../wheel';
import {columnsOf, type DateBounds, type DateMode, within} from './columns';

export type DateWheelProps = DateBounds & {
  mode?: DateMode;
  value: Date;
  /** Hears of every turn. */
  onChange: (date: Date) => void;
};

/** Wheels side by side for a day or a time of day. */
export const DateWheel = ({mode = 'date', value, onChange, ...bounds}: DateWheelProps) => {
  const shown = within(value, bounds);
  // Two wheels may come to rest before the first turn has been drawn.
  const latest = useRef(shown);
  useEffect(() => {
    latest.current = shown;
  });
  return (
    <Box flexDirection="row">
      {columnsOf[mode](shown, bounds).map(({name, options, index, pick}) => (
        <Box key={name} flex={1}>
          <Wheel
            aria-label={name}
            options={options}
            index={index}
            onChange={picked => {
              latest.current = within(pick(latest.current, picked), bounds);
              onChange(latest.current);
            }}
          />
        </Box>
      ))}
    </Box>
  );
};
