const atWork = {
  NOT_AVAILABLE: false,
  READY: false,
  DELAYED_START: false,
  HEAT_TO_TEMP: true,
  ON: true,
  HEATING: true,
  AUTOHEAT: true,
};

/**
 * Whether an oven or a multi-baker does anything. Then a start is needless. A page that was opened while one was on its way
 * has offered another: the appliance would refuse it, or take it for the word that the dough is in.
 */
export const isAtWork = ({status}: {status: keyof typeof atWork}) => atWork[status];
