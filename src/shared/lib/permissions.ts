import {location} from '@/shared/platform/location';
import {type Permission, permissions} from '@/shared/platform/permissions';

const STORAGE: Permission[] = ['readStorage', 'writeStorage'];

/** Android 12 may ignore a request for the fine location that does not name the coarse one too. */
const LOCATION: Permission[] = ['fineLocation', 'coarseLocation'];

/** Whether pictures may be picked; asks the user where Android still wants that. */
export const getExternalStoragePermission = async () => {
  const held = Object.values(await permissions.check(STORAGE));
  const answers = held.includes('denied') ? Object.values(await permissions.request(STORAGE)) : held;
  return answers.every(status => status === 'granted' || status === 'unavailable');
};

/** Whether the phone can say where it is: the right to ask, and the location services switched on. */
export const getGeolocationPermision = async () => {
  const {fineLocation} = await permissions.check(['fineLocation']);
  const isOn = await location.isOn();
  if (fineLocation === 'granted') return isOn;
  const answer = await permissions.request(LOCATION);
  return isOn && answer.fineLocation === 'granted';
};
