export type Drags = {
  /** Whether pages that lie side by side turn by a drag, too. */
  turnPages: boolean;
  /** How fast the finger was when it let go, by the speed that its gesture reports. */
  releaseSpeed(reported: number): number;
};
