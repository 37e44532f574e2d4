/*
 * Checks what the readers of the feeder and of the fountain make of a made-up reading.
 * `toMatchObject` compares just the fields that a row names.
 */
import {fakeReading} from '../tuya/family/fake-reading';
import {petFeederDataMap, readPetFeeder} from './pet-feeder';
import {petWaterFeederDataMap, readWaterPetFeeder} from './water-pet-feeder';

// A count of 0 has to come through as 0 and not get lost as a falsy value. In the last row there
// is no network, so even the 3 portions that were reported are dropped.
test.each([
  [{power_state: 'ac_power_on'}, {}, {status: 'ON_NETWORK', isLoading: false}],
  [{power_state: 'ac_power_off', fault: 2}, {}, {status: 'ON_BATTERY', isError: false, fault: 2}],
  [{power_state: 'strong_power'}, {}, {status: 'NOT_AVAILABLE'}],
  [{manual_feed: 0, fault: 'food_jam'}, {}, {status: 'NOT_AVAILABLE', isError: true, manualFeed: 0}],
  [
    {power_state: 'ac_power_on', manual_feed: 3},
    {isNetworkStatus: false},
    {status: 'NOT_AVAILABLE', isLoading: true, manualFeed: undefined},
  ],
])('a feeder that says %j, with %j, shows %j', (state, known, shown) => {
  expect(readPetFeeder(fakeReading(petFeederDataMap.dp, state, known))).toMatchObject(shown);
});

// Here `false` must stay `false`, which differs from the undefined of a fountain that can't be
// reached.
test.each([
  [{power_mode: 'strong_power', smart_mode: false}, {}, {status: 'ON_NETWORK', smartMode: false}],
  [{power_mode: 'battery_power'}, {}, {status: 'ON_BATTERY'}],
  [{power_mode: 'strong_power', filter_days: 3}, {isOnline: false}, {isLoading: true, filterDays: undefined}],
])('a fountain that says %j, with %j, shows %j', (state, known, shown) => {
  expect(readWaterPetFeeder(fakeReading(petWaterFeederDataMap.dp, state, known))).toMatchObject(shown);
});
