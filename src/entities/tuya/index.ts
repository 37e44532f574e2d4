/**
 * The Tuya platform: the user's account there, the homes with their devices, and what each device reports and obeys.
 *
 * A family of appliances is one declaration in an entity of its own (`entities/humidifier`). None of them stands here:
 * the app starts with this folder, and loads a family with its first page or card.
 *
 *     export const useHumidifier = tuyaFamily({
 *       dataPoints: dataPointsOf,
 *       derive: readHumidifier,
 *       commands: {start: () => ({power: true}), humset: (percent: number) => ({humset: percent}), …},
 *     });
 *
 * - `dataPoints` gives the family's own keys, each with the device's code (`{power: 'switch', …}`); a function of the
 *   product's id, where products differ.
 * - `derive` is a pure function, tested with `fakeReading`. Values stay when the device goes offline: a family that shows
 *   none then says so there.
 * - A command returns what it sets, by key. `encode` changes a value's form on its way, `pauses` keeps orders apart.
 *
 * The hook takes `{tuyaDeviceId}`, the device's `hardwareId`, and gives what `derive` returns, `dpMap` (which keys this
 * device has), `commands`, and `utils` for timers. Values are live while a card or a navigator holds
 * `useTuyaDeviceListener`. What a command sets shows at once, and goes again if the device doesn't take it: a control needs
 * no waiting of its own. `ordered` has what the device has not reported yet. In the home, such an appliance is one
 * `createTuyaAppliance`.
 *
 * Its pages are screens by `tuyaScreen` (`widgets/device-screen`), whose connectors join hook and page:
 *
 *     export const HumidifierConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
 *       const {commands, statusLabel, stateFault, ...humidifier} = useHumidifier({tuyaDeviceId});
 *       useApplianceNews({name: 'Увлажнитель', status: statusLabel, fault: stateFault, faults: humidifierFaults});
 *       return <Humidifier {...humidifier} onStartPress={commands.start} onChangeHumidity={commands.humset} … />;
 *     };
 *
 * - `useApplianceNews` (`widgets/device-header`) keeps the state in the header and tells each new fault in a snack.
 * - `ApplianceSkeleton` (`shared/ui/templates`) is the control page while it is loading, `AwaitedPage`
 *   (`widgets/device-screen`) a further page: it ends the wait for an appliance that is out of reach.
 * - `PickOnePage` (`widgets/form-page`) has one value chosen from a list and sends it: stop timers, reminders.
 * - Timers by weekday are in `entities/device-schedule`.
 *
 * Inside this folder, import from the part itself, never from here.
 */
export {
  $tuyaAuth,
  $tuyaEmailRegistration,
  findTuyaHome,
  setTuyaAuthenticated,
  setTuyaHomeId,
  TUYA_QUERY_KEYS,
  updateTuyaRegistraion,
  useGetTuyaCredentials,
  usePostTuyaVerifyEmail,
  usePostTuyaVerifyEmailConfirm,
  useSyncTuyaAccount,
  useSyncTuyaAccountWithUid,
  useTuyaAuth,
  useTuyaEmailRegistration,
} from './account';
export {
  cleanState,
  createState,
  fetchTuyaDevice,
  parseDeviceSchemaValues,
  updateDataPoint,
  updateNetworkStatus,
  updateOnlineStatus,
  useTuyaDeviceListener,
  useTuyaDeviceState,
  useTuyaDevicesGetDetails,
} from './device-state';
export {
  getTuyaDevice,
  getTuyaDeviceById,
  getTuyaDeviceList,
  resetTuyaConnect,
  updateTuyaConnect,
  useTuyaConnection,
  useTuyaDeleteDevices,
  useTuyaDeviceScan,
  useTuyaDevices,
  useTuyaDevicesNew,
} from './devices';
export {type DataPoints, type TuyaReading, tuyaFamily} from './family';
export {getDPLog, TuyaSDK} from './sdk';
