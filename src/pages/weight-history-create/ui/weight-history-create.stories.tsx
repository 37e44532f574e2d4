/*
 * Shows the form for a new weighing with a button setter that does nothing; a created weighing
 * appears as an action.
 */
import {noop} from '@/shared/lib/handlers';
import {WeightHistoryCreate, type WeightHistoryCreateProps} from './weight-history-create';

export default {
  title: 'pages/WeightHistoryCreate',
  component: WeightHistoryCreate,
  args: {isLoading: false, setSubmitButton: noop},
  argTypes: {onCreate: {action: 'onCreate'}},
};

export const WeightHistoryCreateStory = (args: WeightHistoryCreateProps) => <WeightHistoryCreate {...args} />;
