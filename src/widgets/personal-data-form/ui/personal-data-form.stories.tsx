/*
 * Shows the personal data form in a story, with the form state and the submit button that its
 * fields leave to whoever surrounds them.
 */
import {FormProvider, useForm} from 'react-hook-form';
import {noop} from '@/shared/lib/handlers';
import {Box} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {PersonalDataForm} from './personal-data-form';

export default {title: 'widgets/PersonalDataForm', component: PersonalDataForm};

/**
 * The keys are the field names that the form registers, so they have to match PersonalData.
 */
const defaultValues = {firstName: '', lastName: '', middleName: '', email: '', isAgreedForNewsletters: false};

export const PersonalDataFormStory = () => {
  // With onTouched a field is first checked when it is left, and from then on at each change.
  const form = useForm({mode: 'onTouched', defaultValues});
  // The fields find the form through the provider; the button stands outside it and uses the form
  // directly.
  return (
    <Box flexGrow={1} p={16}>
      <FormProvider {...form}>
        <PersonalDataForm sx={{mb: 16}} />
      </FormProvider>
      <Button
        size="large"
        mt="auto"
        mb={24}
        disabled={!form.formState.isValid}
        onPress={form.handleSubmit(noop)}
      >
        Submit
      </Button>
    </Box>
  );
};
