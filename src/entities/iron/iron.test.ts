import {createCodes} from '@/entities/appliance';
import {newIron, reduceIron} from './iron';
import {
  getDirectionByIronPosition,
  getPageStatusByIronState,
  IRON_POSITION_DEFAULT,
  IRON_STATE_DEFAULT,
} from './states';

const codes = {ironStateMap: IRON_STATE_DEFAULT, ironDirectionMap: IRON_POSITION_DEFAULT};

test('a model without codes of its own has those of the family; an unknown position points up', () => {
  const statuses = [0, 1, 2, undefined].map(state => getPageStatusByIronState({...codes, state}));
  expect(statuses).toEqual(['OFF', 'NOT_AVAILABLE', 'ON', 'NOT_AVAILABLE']);
  const directions = [0, 1, 2, 3, 4].map(position => getDirectionByIronPosition({...codes, position}));
  expect(directions).toEqual(['RIGHT', 'UP', 'DOWN', 'LEFT', 'UP']);
});

test('states and positions that only the catalogue knows make no page of their own', () => {
  const table = {valueName: 'state', prefix: 'STATE_', codes: IRON_STATE_DEFAULT};
  const ironStateMap = createCodes(table, [{valueName: 'state', valueMeaning: 'STATE_STEAM', value: 1}]);
  expect(getPageStatusByIronState({state: 1, ironStateMap})).toBe('NOT_AVAILABLE');
  const ironDirectionMap = {...IRON_POSITION_DEFAULT, POSITION_STAND: 4};
  expect(getDirectionByIronPosition({position: 4, ironDirectionMap})).toBe('UP');
});

test('the first reading after a flip leaves the switch alone, the second tells what the iron has', () => {
  const reading = {state: 2, position: 3, isSafeMode: false};
  const {state: flipped} = reduceIron(newIron, {type: 'flip', name: 'isSafeMode', isOn: true}, codes);
  const {state: first} = reduceIron(flipped, {type: 'read', reading}, codes);
  expect(first).toMatchObject({status: 'ON', direction: 'LEFT', isSafeMode: true, isLoading: false});
  expect(reduceIron(first, {type: 'read', reading}, codes).state.isSafeMode).toBe(false);
});
