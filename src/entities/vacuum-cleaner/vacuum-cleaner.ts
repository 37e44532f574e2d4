/*
 * Turns the raw values of a Tuya robot into what a screen shows, and the app's orders into values
 * by key. The product id picks an entry of `vacuumCleanerDataMap`, which supplies both the data
 * points and the words for states and options. `tuyaFamily` receives these pieces: data points,
 * the derivation, commands, and an encoder for the one value whose type depends on the schema.
 */
import {type TuyaReading, tuyaFamily} from '@/entities/tuya';
import {getPropBoolean, getPropNumber, getPropString} from '@/shared/lib/props';
import {type Labels, type VacuumCleanerKey, type VacuumCleanerStatus, vacuumCleanerDataMap} from './products';

/** While the robot is out of reach, what it said last is still shown. */
export const readVacuumCleaner = (reading: TuyaReading<VacuumCleanerKey>) => {
  const {isOnline, values, productId = '', schema} = reading;
  // An id that the map lacks gives undefined; everything below has to bear that.
  const product = vacuumCleanerDataMap[productId];
  const robotState = getPropString(values, 'status', '');
  return {
    isLoading: !product,
    status: isOnline ? statusOf(product, robotState) : 'NOT_AVAILABLE',
    statusLabel: product ? getPropString(product.statusLabels, robotState) : 'Недоступно',
    /** In percent. */
    batteryPercentage: getPropNumber(values, 'residual_electricity', 0),
    /** In m². */
    cleanArea: getPropNumber(values, 'clean_area', 0),
    cleanTime: minutesOf(reading),
    suction: getPropString(values, 'suction', 'unknown'),
    cistern: getPropString(values, 'cistern', 'unknown'),
    dust_collection_num: getPropString(values, 'dust_collection_num'),
    /** Whether it is fitted. */
    mop: getPropBoolean(product?.mop, getPropString(values, 'mop', 'false'), false),
    /** What can be chosen, in the robot's order. */
    ranges: schema && {
      suction: optionsOf(reading, 'suction', product?.suctionLables),
      cistern: optionsOf(reading, 'cistern', product?.cisternLables),
    },
  };
};

/**
 * Undefined is possible too: the product is known, but has no entry for this state.
 */
const statusOf = (product: (typeof vacuumCleanerDataMap)[string], robotState: string) =>
  product ? (getPropString(product.status, robotState) as VacuumCleanerStatus | undefined) : 'unknown';

/**
 * Goes from key to the product's code by `dpMap`, then to the schema entry with that code.
 */
const schemaOf = ({schema, dpMap}: TuyaReading<VacuumCleanerKey>, key: VacuumCleanerKey) =>
  schema?.find(({code}) => code === dpMap[key])?.property;

/** Robots count minutes or seconds. */
const minutesOf = (reading: TuyaReading<VacuumCleanerKey>) => {
  // Without a default, so that a missing time stays undefined and doesn't become NaN below.
  const time = getPropNumber(reading.values, 'clean_time_total');
  // Any other unit, or no schema at all, counts as seconds: 150 becomes 2 minutes.
  const isInMinutes = schemaOf(reading, 'clean_time_total')?.unit === 'min';
  return time === undefined || isInMinutes ? time : Math.floor(time / 60);
};

/** A value that the app has no words for is offered all the same. */
const optionsOf = (reading: TuyaReading<VacuumCleanerKey>, key: VacuumCleanerKey, labels: Labels = {}) =>
  (schemaOf(reading, key)?.range ?? []).map(value => ({value, ...(labels[value] ?? wordless)}));

const wordless = {title: '', icon: ''} as const;

export const useVacuumCleaner = tuyaFamily({
  dataPoints: productId => vacuumCleanerDataMap[productId]?.dp,
  derive: readVacuumCleaner,
  commands: {
    // Lifts the pause as well; `stop` leaves it as it was.
    start: () => ({pause: false, switch_go: true}),
    stop: () => ({switch_go: false}),
    pause: () => ({pause: true}),
    resume: () => ({pause: false}),
    setSuction: (power: string | number) => ({suction: power}),
    setCistern: (flow: string | number) => ({cistern: flow}),
    setDustCollectionNum: (passes: string) => ({dust_collection_num: passes}),
  },
  encode: {
    // An enum takes the text itself, any other type a number: '2' goes out as 2.
    dust_collection_num: (passes, {property}) => (property?.type === 'enum' ? passes : Number(passes)),
  },
});
