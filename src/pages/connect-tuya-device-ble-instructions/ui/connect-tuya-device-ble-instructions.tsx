import type {InstructionStep} from '@/entities/catalogue';
import {SetupInstructions} from '@/widgets/device-setup';

type ConnectTuyaDeviceBLEInstructionsProps = {
  instructions: InstructionStep[];
  onOpenSettingsPress: () => void;
};

export const ConnectTuyaDeviceBLEInstructions = ({
  instructions,
  onOpenSettingsPress,
}: ConnectTuyaDeviceBLEInstructionsProps) => (
  <SetupInstructions steps={instructions} submitTitle="К настройкам Wi-Fi" onSubmit={onOpenSettingsPress} />
);
