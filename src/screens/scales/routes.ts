/**
 * The routes of the scales; only `weightHistoryUpdate` needs a parameter, the id by which the
 * weighing is looked up.
 */
export type ScalesRoutes = {
  scalesHome: undefined;
  weightMeasurement: undefined;
  weightMeasurementExtended: undefined;
  weightTarget: undefined;
  weightProfile: undefined;
  weightProfileSuccess: undefined;
  weightHistory: undefined;
  weightHistoryUpdate: {measureId: string};
  weightHistoryCreate: undefined;
};
