/*
 * Assembles the stack of one scale from its screens. The home screen leads to measuring, the goal,
 * the profile and the history; from the history one goes on to correct an entry or to add a new
 * one. Screens that save for or show the device take its `deviceId`, while the correction works
 * from `measureId` alone.
 */
import {deviceStack} from '@/screens/gated-stack';
import {deviceScreen} from '@/widgets/device-screen';
import {AddWeighingItem} from './add-weighing-item';
import type {ScalesRoutes} from './routes';
import {ScalesHomeScreen} from './scales-home-screen';
import {WeightHistoryCreateScreen} from './weight-history-create-screen';
import {WeightHistoryScreen} from './weight-history-screen';
import {WeightHistoryUpdateScreen} from './weight-history-update-screen';
import {WeightMeasurementConnector} from './weight-measurement-connector';
import {WeightMeasurementExtendedConnector} from './weight-measurement-extended-connector';
import {WeightProfileScreen, WeightProfileSuccessScreen} from './weight-profile-screens';
import {WeightTargetScreen} from './weight-target-screen';

/**
 * `scalesHome` names no header because the screen sets its title from the device's name. Both
 * measuring screens are wrapped in `deviceScreen` and shown without a header; the home screen
 * picks one by the model. The button for a new weighing belongs to the history alone.
 */
export const ScalesNavigatorConnector = deviceStack<ScalesRoutes>({
  scalesHome: {screen: ScalesHomeScreen},
  weightMeasurement: {screen: deviceScreen(WeightMeasurementConnector), header: false},
  weightMeasurementExtended: {screen: deviceScreen(WeightMeasurementExtendedConnector), header: false},
  weightTarget: {screen: WeightTargetScreen, header: 'Цель'},
  weightProfile: {screen: WeightProfileScreen, header: 'Профиль'},
  weightProfileSuccess: {screen: WeightProfileSuccessScreen, header: false},
  weightHistory: {
    screen: WeightHistoryScreen,
    header: 'История взвешиваний',
    headerBackground: 'additional',
    options: {headerRight: () => <AddWeighingItem />},
  },
  weightHistoryUpdate: {screen: WeightHistoryUpdateScreen, header: 'Взвешивание'},
  weightHistoryCreate: {screen: WeightHistoryCreateScreen, header: 'Новая запись'},
});
