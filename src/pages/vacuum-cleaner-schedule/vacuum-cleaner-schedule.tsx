/*
 * Holds the place of the schedule with a titled stub.
 */
import {StubTemplate} from '@/shared/ui/templates';

export const VacuumCleanerSchedule = () => <StubTemplate title="Экран Расписание уборки" />;
