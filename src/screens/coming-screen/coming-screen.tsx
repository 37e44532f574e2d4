import {StubTemplate} from '@/shared/ui/templates';

/** Stands where a screen is not built yet. */
export const ComingScreen = () => <StubTemplate />;
