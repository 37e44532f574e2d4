import {createTuyaAppliance, type TuyaState} from './tuya-appliance';

/** Days (Monday has the highest bit but one), hour, minute, portions of both trays, and whether the plan is on. */
const PLAN_BYTES = 6;

/** A feeder with two trays. It feeds when it is told to, and by its plans. */
export const createPetFeeder = (devId: string) =>
  createTuyaAppliance({
    devId,
    productId: 'FEEDER-1',
    state: {
      // Workdays at 8:00, two portions and one; the weekend at 9:30.
      meal_plan: '7c0800020101' + '03091e030001',
      manual_feed: 2,
      manual_feed2: 1,
      feed_report: 0,
      feed_report2: 0,
      power_state: 'ac_power_on',
      battery_percentage: 100,
      charge_state: false,
      fault: '',
      light: true,
    },
    ids: {
      meal_plan: 1,
      manual_feed: 3,
      battery_percentage: 11,
      charge_state: 12,
      fault: 14,
      feed_report: 15,
      light: 19,
      power_state: 101,
      manual_feed2: 117,
      feed_report2: 118,
    },
    follow: ({manual_feed, manual_feed2}): TuyaState => report(manual_feed, manual_feed2),
    everyMinute: ({meal_plan}, now): TuyaState => {
      const plans = Buffer.from(String(meal_plan), 'hex');
      for (let at = 0; at < plans.length; at += PLAN_BYTES) {
        const [days = 0, hour, minute, first, second, isOn] = plans.subarray(at, at + PLAN_BYTES);
        const isDue = hour === now.getHours() && minute === now.getMinutes();
        if (isOn === 1 && isDue && days & (1 << (6 - ((now.getDay() + 6) % 7)))) return report(first, second);
      }
      return {};
    },
  });

/** Only a tray that gave something says so. */
const report = (first: unknown, second: unknown): TuyaState => ({
  ...(first ? {feed_report: Number(first)} : {}),
  ...(second ? {feed_report2: Number(second)} : {}),
});
