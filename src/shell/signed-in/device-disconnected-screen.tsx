import {StubTemplate} from '@/shared/ui/templates';

export const DeviceDisconnectedScreen = () => <StubTemplate title="Устройство отвязалось" />;
