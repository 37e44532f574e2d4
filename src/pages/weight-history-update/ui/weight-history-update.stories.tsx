/*
 * Shows the form filled with a weighing of 71500 grams, dated when the stories are loaded;
 * updating and deleting appear as separate actions.
 */
import {noop} from '@/shared/lib/handlers';
import {WeightHistoryUpdate, type WeightHistoryUpdateProps} from './weight-history-update';

export default {
  title: 'pages/WeightHistoryUpdate',
  component: WeightHistoryUpdate,
  args: {
    isLoading: false,
    weightItem: {id: '1', weight: 71500, date: new Date()},
    setSubmitButton: noop,
  },
  argTypes: {onUpdate: {action: 'onUpdate'}, onDelete: {action: 'onDelete'}},
};

export const WeightHistoryUpdateStory = (args: WeightHistoryUpdateProps) => <WeightHistoryUpdate {...args} />;
