import {useMove} from '@/shared/routes';
import type {AddingRoutes, ScanningRoutes} from './routes';

/** For the screens of the outer stack; those behind the Bluetooth gate are reached through `scanDevice`. */
export const useAddingMove = () => useMove<AddingRoutes>();

/** For the screens behind the gate, which reach both stacks by name. */
export const useScanningMove = () => useMove<AddingRoutes & ScanningRoutes>();
