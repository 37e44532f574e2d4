import type {View} from 'react-native';

export type Drags = {
  /** Whether pages that lie side by side turn by a drag, too. */
  turnPages: boolean;
  /** How far a finger has to move sideways to draw a row of a list. One that scrolls aslant doesn't mean it. */
  rowStart: number;
  /** How fast the finger was when it let go, by the speed that its gesture reports. */
  releaseSpeed(reported: number): number;
  /**
   * The `ref` of a view on which a finger draws something along, or of one around it. Without it, Chrome takes a quick drag
   * for a throw of the page, and the next tap, wherever it falls, for the one that stops the page. How the page may scroll
   * from there, the gesture's `touchAction` says. Such a scroll begins only once the app has heard of it: keep the view small.
   */
  keepFromPage?: (view: View | null) => void;
};
