import {StubTemplate} from '@/shared/ui/templates';

/** Stands in a route table for a screen that is still to be built. */
export const ComingSoon = () => <StubTemplate />;
