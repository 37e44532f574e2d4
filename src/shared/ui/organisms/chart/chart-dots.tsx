import {Box, Dot} from '@/shared/ui/atoms';
import {lightTheme, useTheme} from '@/shared/ui/theme';

/** The legend of the body-mass index, in place of values at the chart's right edge. */
export const ChartBMIDots = () => {
  const {one, two, three, four} = useTheme().palette.additional.scales;
  return <ChartDots colours={[one, two, three, four]} />;
};

/** The legend of the body composition: muscle, fat, bone and water. For charts to come: none shows it. */
export const ChartBodyDots = () => {
  const {one, two, five, four} = lightTheme.palette.additional.scales;
  return <ChartDots colours={[one, two, five, four]} />;
};

const ChartDots = ({colours}: {colours: string[]}) => (
  <Box
    position="absolute"
    top={16}
    bottom={16}
    right={0}
    width={36}
    alignItems="center"
    justifyContent="space-around"
  >
    {colours.map(colour => (
      <Dot key={colour} color={colour} />
    ))}
  </Box>
);
