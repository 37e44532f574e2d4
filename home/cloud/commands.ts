/*
 * Passes a phone's orders to the simulated appliances that are reached through the cloud. Each
 * route names the kind of appliance it is for, and reach() finds the one behind the user's device
 * or refuses. The appliance itself then does the work, so no state is kept here.
 */
import type {World} from '../world';
import {type Call, type Operations, Refusal} from './operation';

/** Appliances that keep a connection to the cloud. */
export const commands: Operations = {
  'GET /v1/commands/state': call => reach(call, cookers).read(),
  'GET /v1/commands/kettle/readState': call => reach(call, kettles).read(),

  'POST /v1/commands/kettle/startBoil': call =>
    reach(call, kettles).boil(call.body.warmTemperature, call.body.boilingDuration),
  'POST /v1/commands/kettle/setWarmTemperature': call => reach(call, kettles).heat(call.body.warmTemperature),
  'POST /v1/commands/kettle/stop': call => reach(call, kettles).stop(),
  'POST /v1/commands/kettle/buzzer': call => reach(call, kettles).change({isSound: call.body.isSound}),

  'POST /v1/commands/cook/parameters': call => reach(call, cookers).set(call.body),
  'POST /v1/commands/cook/start': call => reach(call, cookers).start(),
  'POST /v1/commands/cook/stop': call => reach(call, cookers).body.stop(),

  'POST /v1/commands/other/parameters': call => {
    // The id only picks the appliance and must not reach it as a setting.
    const {userDeviceId, ...values} = call.body;
    // An unknown device is no kettle either, so it goes to the cookers, where reach() refuses it
    // with 404.
    const isKettle = call.user.devices.some(
      ({id, categoryType}) => id === userDeviceId && categoryType === 'KETTLE',
    );
    if (isKettle) reach(call, kettles).change({isBlocked: values.lock});
    else reach(call, cookers).change(values);
  },

  'GET /v1/commands/firmwareVersion': call => {
    const versions = firmwareOf(call).read();
    // An appliance in reach may still give no versions, and the phone then gets the same refusal
    // as for one out of reach.
    if (!versions) throw new Refusal(408, 'DeviceDoesNotAnswer');
    return versions;
  },
  'GET /v1/commands/ota/progress': call => ({percent: firmwareOf(call).percent()}),
  'POST /v1/commands/ota/download': call => firmwareOf(call).download(),
  'POST /v1/commands/ota/apply': call => firmwareOf(call).install(),
};

/**
 * Firmware routes serve both kinds, so their maps are merged.
 */
const firmwareOf = (call: Call) => reach(call, world => ({...cookers(world), ...kettles(world)})).firmware;

/**
 * The key is the hardware id that a user's device must have to be found.
 */
const cookers = ({multicooker}: World) => ({multicooker});

const kettles = ({wifiKettle, accessPoint}: World) => ({
  wifiKettle,
  [accessPoint.serialNumber]: accessPoint.kettle,
});

/** The appliance behind the user's device, among those of its kind by hardware id. */
function reach<Appliance extends {isInReach: boolean}>(
  {world, user, query, body}: Call,
  ofKind: (world: World) => Record<string, Appliance>,
) {
  // The query wins over the body, which is looked at only when the query has no id.
  const wanted = query.get('userDeviceId') ?? body.userDeviceId;
  const device = user.devices.find(({id}) => id === wanted);
  const appliance = device && ofKind(world)[device.hardwareId];
  // Covers both a device the user doesn't have and one of another kind, such as a kettle on a
  // cooking route.
  if (!appliance) throw new Refusal(404, 'DeviceNotFound');
  if (!appliance.isInReach) throw new Refusal(408, 'DeviceDoesNotAnswer');
  return appliance;
}
