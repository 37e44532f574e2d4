import type {InstructionStep} from '@/entities/catalogue';
import {SetupInstructions} from '@/widgets/device-setup';

type ConnectDeviceInstructionsProps = Omit<InstructionStep, 'id'> & {onContinuePress: () => void};

export const ConnectDeviceInstructions = ({onContinuePress, ...step}: ConnectDeviceInstructionsProps) => (
  <SetupInstructions steps={[{id: '0', ...step}]} submitTitle="Продолжить" onSubmit={onContinuePress} />
);
