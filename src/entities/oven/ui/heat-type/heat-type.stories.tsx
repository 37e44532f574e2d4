/*
 * Shows the picker in Storybook with the choice kept in local state, so that a press moves the
 * mark.
 */
import {useState} from 'react';
import {HeatType, type HeatTypeProps} from './heat-type';

export default {title: 'entities/oven/ui/HeatType', component: HeatType, args: {heatType: 'BOTH'}};

export const HeatTypeStory = (args: HeatTypeProps) => {
  const [heatType, setHeatType] = useState(args.heatType);
  return <HeatType {...args} heatType={heatType} onPress={setHeatType} />;
};
