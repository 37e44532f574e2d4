/*
 * Renders a titled stub that takes no props and keeps no state.
 */
import {StubTemplate} from '@/shared/ui/templates';

export const HumidifierSchedule = () => <StubTemplate title="Экран Расписание запуска увлажнителя" />;
