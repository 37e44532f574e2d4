import type {ReactNode} from 'react';
import {BaseCard, Typography} from '../../atoms';
import {type Theme, type TypographyVariant, useTheme} from '../../theme';
import {FillStatus} from './fill-status';
import {formatTimer} from './format-timer';
import {RingWithTexts} from './ring';
import {StatusLoader} from './status-loader';

export type StatusCardProps = {
  status?: 'disabled' | 'fill' | 'loader' | 'loaderTimer' | 'fillTimer';
  /** The main line; it may hold line breaks. */
  statusText?: string;
  /** The headline of "loader". */
  loaderText?: string;
  /** The time shown in "loaderTimer". */
  delayedHours?: number;
  delayedMinutes?: number;
  delayedSeconds?: number;
};

/** What an appliance is doing, as a ring with texts. `gauge` is what it shows for "fillTimer". */
export const StatusCard = ({gauge, ...props}: StatusCardProps & {gauge: ReactNode}) => (
  <BaseCard color="secondary" height={248} pt={16} alignItems="center">
    {props.status === 'fillTimer' ? gauge : <StatusRing {...props} />}
  </BaseCard>
);

const StatusRing = (props: StatusCardProps) => {
  const {text} = useTheme().palette;
  const lines = props.status && linesOf[props.status]?.(props);
  if (!lines) return null;
  // One spinner serves all but "fill", so that it goes on turning between them.
  const drawing =
    props.status === 'fill' ? <FillStatus /> : <StatusLoader disabled={props.status === 'disabled'} />;
  return (
    <RingWithTexts drawing={drawing}>
      {lines.map(
        ([variant, color, line]) =>
          line && (
            <Typography key={variant} variant={variant} color={text[color]} textAlign="center">
              {line}
            </Typography>
          ),
      )}
    </RingWithTexts>
  );
};

type Line = [TypographyVariant, keyof Theme['palette']['text'], string | undefined];

const linesOf: Partial<Record<string, (props: StatusCardProps) => Line[]>> = {
  disabled: ({statusText}) => [['text2', 'disable', statusText]],
  fill: ({statusText}) => [['text2', 'secondary', statusText]],
  loader: ({loaderText, statusText}) => [
    ['title2', 'primary', loaderText],
    ['caption1', 'tertiary', statusText],
  ],
  loaderTimer: ({statusText, delayedHours, delayedMinutes, delayedSeconds}) => [
    ['caption1', 'tertiary', statusText || ' '],
    ['h0', 'primary', formatTimer(delayedHours, delayedMinutes, delayedSeconds)],
  ],
};
