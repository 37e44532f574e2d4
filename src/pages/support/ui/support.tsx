import {FormPage, LoadingPageTemplate} from '@/shared/ui/templates';
import {SupportForm, type SupportFormProps} from './support-form';

export type SupportProps = SupportFormProps & {
  /** Until the e-mail address is known, or can't be had. */
  isLoading: boolean;
};

export const Support = ({isLoading, ...form}: SupportProps) =>
  isLoading ? (
    <LoadingPageTemplate />
  ) : (
    <FormPage>
      <SupportForm {...form} />
    </FormPage>
  );
