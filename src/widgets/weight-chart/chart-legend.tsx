/*
 * Puts an information button in the corner and, when it is pressed, opens a modal that explains
 * the chart's colours. The rows are looked up by chart type, and the theme turns the name of each
 * row's colour into the dot that stands before its text.
 */
import {Box, Dot, Icon, TouchableOpacity} from '@/shared/ui/atoms';
import {TextItem} from '@/shared/ui/molecules';
import type {ChartType} from '@/shared/ui/organisms/chart';
import {BottomModalTemplate} from '@/shared/ui/templates';
import {type Palette, useTheme} from '@/shared/ui/theme';

/**
 * Taken from the palette's own keys, so a name that the theme lacks doesn't compile.
 */
type Colour = keyof Palette['additional']['scales'];
type Row = {colour: Colour; title: string; subCaption?: string};

/**
 * The BMI captions repeat by hand the limits in getAverageBmi, so change both together. Within one
 * list a colour may occur only once, since it also serves as the React key.
 */
const rows: Partial<Record<ChartType, Row[]>> = {
  BMI: [
    {colour: 'one', title: 'Критичный вес', subCaption: '29.9 — 50'},
    {colour: 'two', title: 'Избыточный вес', subCaption: '24.9 — 29.9'},
    {colour: 'three', title: 'Нормальный вес', subCaption: '18.5 — 24.9'},
    {colour: 'four', title: 'Недостаток веса', subCaption: 'до 18.5'},
  ],
  BODY: [
    {colour: 'one', title: 'Мышцы'},
    {colour: 'two', title: 'Жир'},
    {colour: 'five', title: 'Кости'},
    {colour: 'four', title: 'Вода'},
  ],
};

/** A button that tells what the colours of the chart mean. A weight has one alone, and needs none. */
export const ChartLegend = ({chartType}: {chartType: ChartType}) => {
  // Stands before the early return because React needs the same hooks at each render, and the
  // chart type may change while this is mounted.
  const {scales} = useTheme().palette.additional;
  const meanings = rows[chartType];
  if (!meanings) return null;
  return (
    <BottomModalTemplate
      title="Значения графика"
      backdropOpacity={0.4}
      render={show => (
        <TouchableOpacity aria-label="Значения графика" hitSlop={12} onPress={show} style={inCorner}>
          <Icon name="IconInformationInfoRound" size={20} color="disable" />
        </TouchableOpacity>
      )}
    >
      <Box p={12}>
        {meanings.map(({colour, ...texts}) => (
          <TextItem key={colour} {...texts} startAndronment={<Dot size={12} color={scales[colour]} />} />
        ))}
      </Box>
    </BottomModalTemplate>
  );
};

const inCorner = {position: 'absolute', top: 12, right: 12} as const;
