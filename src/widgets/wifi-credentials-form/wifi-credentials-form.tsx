/*
 * Shows two fields for the name and password of a home network and hands the checked pair on. Both
 * start empty, and a hook that is given the form can fill them. Submitting writes the pair to the
 * store first and then passes it to the caller, who draws the button through a render prop. An
 * effect raises an alert when the typed name is that of the phone's own network and this one is a
 * fast one.
 */
import {type ReactNode, useEffect} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {updateWiFiStore} from '@/entities/session';
import {getInsets} from '@/shared/lib/insets';
import {openWiFiSettings} from '@/shared/lib/links';
import {alert} from '@/shared/platform/alert';
import {deviceInfo} from '@/shared/platform/device';
import type {Wifi} from '@/shared/platform/network';
import {TouchableOpacity} from '@/shared/ui/atoms';
import {FormField, PasswordField} from '@/shared/ui/form';
import {IconArrowLeftRight} from '@/shared/ui/icons';
import {passwordRules, ssidRules} from './home-network-rules';
import {type HomeNetwork, useFillNetwork} from './use-fill-network';

type WifiCredentialsFormProps = {
  /** Starts with the network that the phone remembers, or is in. */
  isSSIDAutofill?: boolean;
  onSubmit: (network: HomeNetwork) => void;
  renderSubmit: (submit: {handleSubmit: () => void; disableSubmit: boolean}) => ReactNode;
};

const NUMPAD_NEXT_KEY = deviceInfo.os === 'android' ? 'next' : 'done';

/** Asks for the home network, and remembers it. */
export const WifiCredentialsForm = ({
  isSSIDAutofill = false,
  onSubmit,
  renderSubmit,
}: WifiCredentialsFormProps) => {
  const form = useForm<HomeNetwork>({defaultValues: {ssid: '', password: ''}});
  const {control, formState, handleSubmit, setFocus} = form;
  const {current, isRemembered} = useFillNetwork(form, isSSIDAutofill);
  useWarnOfFastNetwork(useWatch({control, name: 'ssid'}), current);
  // Dirty means different from the empty defaults, so text that is typed and erased again blocks
  // submitting, unless the network is a remembered one.
  const disableSubmit = !isRemembered && !formState.isDirty;
  // The callback runs after the rules of both fields have passed, so an invalid pair reaches
  // neither the store nor the caller.
  const submit = handleSubmit(network => {
    updateWiFiStore(network);
    onSubmit(network);
  });
  return (
    <>
      <FormField
        name="ssid"
        control={control}
        rules={ssidRules}
        label="Название Wifi-сети"
        placeholder="Wi-Fi"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus('password')}
        endAndorment={
          <TouchableOpacity aria-label="Настройки Wi-Fi" hitSlop={getInsets(12)} onPress={openWiFiSettings}>
            <IconArrowLeftRight width={24} height={24} />
          </TouchableOpacity>
        }
      />
      <PasswordField
        name="password"
        control={control}
        rules={passwordRules}
        label="Пароль"
        returnKeyType={NUMPAD_NEXT_KEY}
        onSubmitEditing={disableSubmit ? undefined : submit}
      />
      {renderSubmit({handleSubmit: submit, disableSubmit})}
    </>
  );
};

const FASTEST_MHZ = 5000;

/** The appliances know only networks of 2.4 GHz. */
const useWarnOfFastNetwork = (ssid: string, current?: Wifi) => {
  // A missing frequency counts as 0 and gives no warning. 5180 warns, 2437 and exactly 5000 do
  // not.
  const isFast = current !== undefined && ssid === current.name && (current.frequency ?? 0) > FASTEST_MHZ;
  // Depends on the boolean and not on the name, so the alert comes when the name starts to match,
  // not at every keystroke.
  useEffect(() => {
    if (!isFast) return;
    alert('Возможно вы пытаетесь подключиться к сети 5 ГГц?', 'Проверьте вашу сеть', [
      {text: 'Ок', style: 'destructive'},
    ]);
  }, [isFast]);
};
