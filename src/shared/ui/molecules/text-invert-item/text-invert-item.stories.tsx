/*
 * Shows TextInvertItem with a short label and a longer value, both editable as args.
 */
import {TextInvertItem, type TextInvertItemProps} from './text-invert-item';

export default {
  title: 'ui/molecules/TextInvertItem',
  component: TextInvertItem,
  args: {label: 'Калории', value: '22323 кК'},
};

export const TextInvertItemStory = (args: TextInvertItemProps) => <TextInvertItem {...args} />;
