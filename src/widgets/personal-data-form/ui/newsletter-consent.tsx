/*
 * Offers consent to newsletters as a checkbox with a pressable label. It keeps no state: the value
 * changes on screen once the caller passes the new one back.
 */
import {View} from 'react-native';
import {Button, Checkbox} from '@/shared/ui/molecules';

type NewsletterConsentProps = {
  value: boolean;
  onChange: (value: boolean) => void;
  /**
   * Stops presses on the label alone; the checkbox still answers.
   */
  isLabelDisabled?: boolean;
};

/**
 * Serves as the visible text and as the name of the box for screen readers.
 */
const label = 'Согласие на рекламные рассылки';

/** Both the box and its label flip the value. */
export const NewsletterConsent = ({value, onChange, isLabelDisabled}: NewsletterConsentProps) => (
  <View style={{flexDirection: 'row', alignItems: 'center'}}>
    <Checkbox aria-label={label} value={value} onChange={onChange} />
    <Button
      size="small"
      textAlign="left"
      variant="text"
      color="additional"
      disabled={isLabelDisabled}
      onPress={() => onChange(!value)}
      style={{flexShrink: 1}}
    >
      {label}
    </Button>
  </View>
);
