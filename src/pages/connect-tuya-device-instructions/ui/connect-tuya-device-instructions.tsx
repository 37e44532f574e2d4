/*
 * Shows the given setup steps in the shared instructions widget, with a button captioned for the
 * Wi-Fi settings.
 */
import type {InstructionStep} from '@/entities/catalogue';
import {SetupInstructions} from '@/widgets/device-setup';

type ConnectTuyaDeviceInstructionsProps = {
  instructions: InstructionStep[];
  onOpenSettingsPress: () => void;
};

/**
 * Opens nothing itself: the widget's submit goes to `onOpenSettingsPress`, and the caller does the
 * rest.
 */
export const ConnectTuyaDeviceInstructions = ({
  instructions,
  onOpenSettingsPress,
}: ConnectTuyaDeviceInstructionsProps) => (
  <SetupInstructions steps={instructions} submitTitle="К настройкам Wi-Fi" onSubmit={onOpenSettingsPress} />
);
