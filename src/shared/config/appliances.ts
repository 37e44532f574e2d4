/**
 * Values that only the appliances know. All of them are assumed, and to be confirmed on the appliance.
 */

/** How often the state of an appliance is read through the cloud, in ms. */
export const UPDATE_STATE_INTERVAL = 3000;

/** By this the body-composition scale knows the app while it is paired: four bytes. */
export const scalesAppId = [0x01, 0x02, 0x03, 0x04];

/** The window robot's status byte. */
export const wiperStatusCodes = {ON: 0, POWER_LOSS: 1, NO_SURFACE: 2};

/** The window robot's program byte, in its reports and in the commands to it. */
export const wiperProgramCodes = {
  WAITING: 0,
  AUTO_TOP_LTR: 1,
  AUTO_DOWN_LTR: 2,
  AUTO_DOWN_RTL: 3,
  UP: 4,
  DOWN: 5,
  LEFT: 6,
  RIGHT: 7,
  PAUSE: 8,
  STOP: 9,
};
