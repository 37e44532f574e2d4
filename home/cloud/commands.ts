import {type Call, type Operations, Refusal} from './operation';

/** Appliances that keep a connection to the cloud. */
export const commands: Operations = {
  'GET /v1/commands/state': call => reach(call, 'multicooker').read(),
  'GET /v1/commands/kettle/readState': call => reach(call, 'wifiKettle').read(),

  'POST /v1/commands/kettle/startBoil': call =>
    reach(call, 'wifiKettle').boil(call.body.warmTemperature, call.body.boilingDuration),
  'POST /v1/commands/kettle/setWarmTemperature': call =>
    reach(call, 'wifiKettle').heat(call.body.warmTemperature),
  'POST /v1/commands/kettle/stop': call => reach(call, 'wifiKettle').stop(),
  'POST /v1/commands/kettle/buzzer': call => reach(call, 'wifiKettle').change({isSound: call.body.isSound}),
  'POST /v1/commands/other/parameters': call => reach(call, 'wifiKettle').change({isBlocked: call.body.lock}),

  'GET /v1/commands/firmwareVersion': call => {
    const versions = firmwareOf(call).read();
    if (!versions) throw new Refusal(408, 'DeviceDoesNotAnswer');
    return versions;
  },
  'GET /v1/commands/ota/progress': call => ({percent: firmwareOf(call).percent()}),
  'POST /v1/commands/ota/download': call => firmwareOf(call).download(),
  'POST /v1/commands/ota/apply': call => firmwareOf(call).install(),
};

const firmwareOf = (call: Call) => {
  const wanted = call.query.get('userDeviceId');
  const {hardwareId} = call.user.devices.find(({id}) => id === wanted) ?? {};
  return reach(call, hardwareId === 'wifiKettle' ? 'wifiKettle' : 'multicooker').firmware;
};

/** The appliance behind the user's device. */
function reach<Name extends 'wifiKettle' | 'multicooker'>({world, user, query, body}: Call, name: Name) {
  const wanted = query.get('userDeviceId') ?? body.userDeviceId;
  const isThere = user.devices.some(({id, hardwareId}) => id === wanted && hardwareId === name);
  if (!isThere) throw new Refusal(404, 'DeviceNotFound');
  if (!world[name].isInReach) throw new Refusal(408, 'DeviceDoesNotAnswer');
  return world[name];
}
