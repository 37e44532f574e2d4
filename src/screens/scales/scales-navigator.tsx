import {deviceStack} from '@/screens/gated-stack';
import {ComingSoon} from '@/shared/ui/stack';
import type {ScalesRoutes} from './routes';

export const ScalesNavigatorConnector = deviceStack<ScalesRoutes>({
  scalesHome: {screen: ComingSoon},
  weightMeasurement: {screen: ComingSoon, header: false},
  weightMeasurementExtended: {screen: ComingSoon, header: false},
  weightTarget: {screen: ComingSoon, header: 'Цель'},
  weightProfile: {screen: ComingSoon, header: 'Профиль'},
  weightProfileSuccess: {screen: ComingSoon, header: false},
  weightHistory: {screen: ComingSoon, header: 'История взвешиваний', headerBackground: 'additional'},
  weightHistoryUpdate: {screen: ComingSoon, header: 'Взвешивание'},
  weightHistoryCreate: {screen: ComingSoon, header: 'Новая запись'},
});
