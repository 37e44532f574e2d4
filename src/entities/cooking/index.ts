/**
 * What multicookers, ovens and multi-bakers share beside what all appliances do. A family builds on it like this:
 *
 * - The program that was chosen or last reported stays on the phone, by device. The rules get it as part of the traits
 *   and keep it up to date by `remember`: the fields that changed, null when nothing is chosen any more.
 *
 *       const store = createProgramStore('ovenStore', record({}, {programId: number, cookTime, …}));
 *       const family = {store, mapPresets, joinProgram};
 *
 *       const {presets, currentPreset, currentProgram, updateProgram} = useCookingProgram(family, device);
 *       useCookingPage(props, {…, traits: {…, currentPreset, currentProgram}, remember: updateProgram});
 *
 * - `mapCookingPreset` reads a preset of the catalogue. The table names a flag for each option whose absence locks
 *   something: `mapCookingPreset(preset, {unavailableDelayedStart: 'DELAY'})`. `hasOption` is for the others, and
 *   `mapProducts` for the food that it can be cooked with.
 * - `programChoice` makes of the presets what the page that offers them takes (`widgets/program-select`).
 * - `useCookingPage` of `screens/cooking` runs the control page, which `widgets/cooking-page` draws. It takes over what the
 *   recipe book hands to the page (`useRecipeProgram`), and tells on the phone when the food will be ready
 *   (`useFinishNotice`): the family says what it is doing by a pure function from its state to a `CookingRun`.
 *
 * The same parts have the same files in all three: `codes` and `states`, `presets` and `program`, what a reading (`read`),
 * a press (`reduce`) and a recipe make of the appliance, and its `run`.
 */
export {isAtWork} from './at-work';
export {type CookingRun, useFinishNotice} from './finish-notice';
export {
  type CookingPreset,
  type CookingProduct,
  createProgramList,
  hasOption,
  mapCookingPreset,
  mapProducts,
  type ProgramListItem,
  programChoice,
} from './presets';
export {cookTime, createProgramStore} from './program-store';
export {type CookingEvent, parseRecipeData, type RecipePresetData, useRecipeProgram} from './recipe';
export {isNotRefused} from './refusal';
export {runByStatus} from './run';
export {useCookingProgram} from './use-cooking-program';
