/*
 * Checks the iron's rules without a device: codes turned into statuses and directions, and a safe
 * mode switch flipped while readings keep coming. The last test feeds events to reduceIron by
 * hand, carrying the state from one call to the next.
 */
import {createCodes} from '@/entities/appliance';
import {type Iron, newIron, reduceIron} from './iron';
import {
  getDirectionByIronPosition,
  getPageStatusByIronState,
  IRON_POSITION_DEFAULT,
  IRON_STATE_DEFAULT,
} from './states';

const codes = {ironStateMap: IRON_STATE_DEFAULT, ironDirectionMap: IRON_POSITION_DEFAULT};

test('a model without codes of its own has those of the family; an unknown position points up', () => {
  // State 1 has no name among the family's codes, and so ends like a state that was not reported
  // at all.
  const statuses = [0, 1, 2, undefined].map(state => getPageStatusByIronState({...codes, state}));
  expect(statuses).toEqual(['OFF', 'NOT_AVAILABLE', 'ON', 'NOT_AVAILABLE']);
  const directions = [0, 1, 2, 3, 4].map(position => getDirectionByIronPosition({...codes, position}));
  expect(directions).toEqual(['RIGHT', 'UP', 'DOWN', 'LEFT', 'UP']);
});

test('states and positions that only the catalogue knows make no page of their own', () => {
  const table = {valueName: 'state', prefix: 'STATE_', codes: IRON_STATE_DEFAULT};
  // The catalogue gives state 1 a name here, yet no page status belongs to that name.
  const ironStateMap = createCodes(table, [{valueName: 'state', valueMeaning: 'STATE_STEAM', value: 1}]);
  expect(getPageStatusByIronState({state: 1, ironStateMap})).toBe('NOT_AVAILABLE');
  const ironDirectionMap = {...IRON_POSITION_DEFAULT, POSITION_STAND: 4};
  expect(getDirectionByIronPosition({position: 4, ironDirectionMap})).toBe('UP');
});

test('no reading flips a switch back before the iron has answered; the first after a flip never does', () => {
  // It contradicts the flip below, so the switch shows at once whether a reading was believed.
  const reading = {state: 2, position: 3, isSafeMode: false};
  const read = (iron: Iron) => reduceIron(iron, {type: 'read', reading}, codes).state;
  const flip = reduceIron(newIron, {type: 'flip', name: 'isSafeMode', isOn: true}, codes);
  // Applies what the flip has put off until the iron obeys.
  const obeyed = (iron: Iron) => flip.done?.(iron).state ?? iron;
  const waiting = read(read(flip.state));
  expect(waiting).toMatchObject({status: 'ON', direction: 'LEFT', isSafeMode: true, isLoading: false});
  expect(read(obeyed(waiting)).isSafeMode).toBe(false);
  // No reading came between the flip and the answer here, so the next one is still held back for
  // the switch, and only the one after it counts.
  const first = read(obeyed(flip.state));
  expect(first.isSafeMode).toBe(true);
  expect(read(first).isSafeMode).toBe(false);
});
