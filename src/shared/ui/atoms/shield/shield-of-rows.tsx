import {useUnit} from 'effector-react';
import {$areRowsMoving} from '@/shared/lib/fade-rows';
import {Shield} from './shield';

/** Stands beside a list whose rows can be deleted. */
export const ShieldOfRows = () => useUnit($areRowsMoving) && <Shield />;
