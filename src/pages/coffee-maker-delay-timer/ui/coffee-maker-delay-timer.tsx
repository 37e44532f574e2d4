import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {PageTemplate} from '@/shared/ui/templates';
import {DelayTimerForm, type DelayTimerFormProps} from '@/widgets/delay-timer-form';

export type CoffeeMakerDelayTimerProps = Pick<DelayTimerFormProps, 'isLoading' | 'onSubmit'>;

export const CoffeeMakerDelayTimer = (props: CoffeeMakerDelayTimerProps) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate
      backgroundVariant="primary"
      style={{paddingTop: 16, paddingHorizontal: 12, paddingBottom: 24 + bottom}}
    >
      <DelayTimerForm {...props} />
    </PageTemplate>
  );
};
