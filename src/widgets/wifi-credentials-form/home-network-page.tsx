/*
 * Lays out a page with advice on the 2.4 GHz band above the form for the network's name and
 * password. The form keeps the fields and hands its submit handler and disabled state to
 * renderSubmit, where the page supplies the button. What the form submits goes straight to the
 * caller's onSubmit. Taps are set to be handled while the keyboard is open, so the button responds
 * at the first press instead of only closing the keyboard.
 */
import {Box, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {KeyboardAvoidingWithSafeAreaTemplate, PageTemplate} from '@/shared/ui/templates';
import type {HomeNetwork} from './use-fill-network';
import {WifiCredentialsForm} from './wifi-credentials-form';

/**
 * The page doesn't wait for onSubmit: the caller has to set isLoading for as long as its work
 * lasts.
 */
type HomeNetworkPageProps = {isLoading?: boolean; onSubmit: (network: HomeNetwork) => void};

/** Asks for the network that an appliance is to join. */
export const HomeNetworkPage = ({isLoading = false, onSubmit}: HomeNetworkPageProps) => (
  <KeyboardAvoidingWithSafeAreaTemplate>
    <PageTemplate
      isScrollable
      backgroundVariant="primary"
      scrollViewProps={{keyboardShouldPersistTaps: 'handled'}}
    >
      <Box flexGrow={1} p={12} style={{gap: 8}}>
        <Typography variant="title1" textAlign="center">
          Выберите сеть Wi-fi с частотой 2.4 ГГц и введите пароль.
        </Typography>
        <Typography variant="text2" textAlign="center" mb="8px">
          Если ваша Wi-fi сеть составляет 5 ГГц, пожалуйста, выберите сеть с частотой 2.4 ГГц.
        </Typography>
        <WifiCredentialsForm
          isSSIDAutofill
          onSubmit={onSubmit}
          renderSubmit={({handleSubmit, disableSubmit}) => (
            <Button
              size="large"
              mt="auto"
              disabled={disableSubmit}
              isLoading={isLoading}
              onPress={handleSubmit}
            >
              Продолжить
            </Button>
          )}
        />
      </Box>
    </PageTemplate>
  </KeyboardAvoidingWithSafeAreaTemplate>
);
