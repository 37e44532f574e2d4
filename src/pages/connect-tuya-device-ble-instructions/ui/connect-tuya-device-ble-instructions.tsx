import type {InstructionStep} from '@/entities/catalogue';
import {SetupInstructions} from '@/widgets/device-setup';

type ConnectTuyaDeviceBLEInstructionsProps = {
  instructions: InstructionStep[];
  onOpenSettingsPress: () => void;
};

/** For callers of their own: the app shows these instructions on the page of all other appliances. */
export const ConnectTuyaDeviceBLEInstructions = ({
  instructions,
  onOpenSettingsPress,
}: ConnectTuyaDeviceBLEInstructionsProps) => (
  <SetupInstructions steps={instructions} submitTitle="К настройкам Wi-Fi" onSubmit={onOpenSettingsPress} />
);
