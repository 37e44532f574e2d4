/*
 * Puts the delay timer form on a padded page and hands it the props unchanged.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {PageTemplate} from '@/shared/ui/templates';
import {DelayTimerForm, type DelayTimerFormProps} from '@/widgets/delay-timer-form';

export type MultiCookerDelayTimerProps = Omit<DelayTimerFormProps, 'initialDelayType'>;

export const MultiCookerDelayTimer = (props: MultiCookerDelayTimerProps) => {
  // Added to the bottom padding, so an inset of 34 makes 50.
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate backgroundVariant="primary" style={{paddingTop: 16, paddingBottom: 16 + bottom}}>
      <DelayTimerForm {...props} />
    </PageTemplate>
  );
};
