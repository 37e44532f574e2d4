/*
 * Shows the given setup steps in the shared instructions widget and reports its submit through
 * `onContinuePress`.
 */
import type {InstructionStep} from '@/entities/catalogue';
import {SetupInstructions} from '@/widgets/device-setup';

type ConnectWiFiDeviceInstructionsProps = {
  instructions: InstructionStep[];
  onContinuePress: () => void;
};

/**
 * The caption speaks of the Wi-Fi settings, but where the press leads is up to the caller.
 */
export const ConnectWiFiDeviceInstructions = ({
  instructions,
  onContinuePress,
}: ConnectWiFiDeviceInstructionsProps) => (
  <SetupInstructions steps={instructions} submitTitle="К настройкам Wi-Fi" onSubmit={onContinuePress} />
);
