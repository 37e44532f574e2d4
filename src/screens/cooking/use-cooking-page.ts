import {useState} from 'react';
import {type Reduce, useAppliance, useCookbook, useTrackAppliance} from '@/entities/appliance';
import {type CookingEvent, type CookingRun, useFinishNotice, useRecipeProgram} from '@/entities/cooking';
import type {Link} from '@/entities/link';
import type {ControlPageProps} from '@/screens/gated-stack';
import type {RecipePreset} from '@/shared/api';
import type {Reply} from '@/shared/ble';
import {joinTime} from '@/shared/lib/time';
import {useDeviceHeaderTitle} from '@/widgets/device-header';

export type CookingPageProps = ControlPageProps & {
  /** Of a recipe, when the recipe book leads back here. */
  presets?: RecipePreset;
};

type State<Status> = {status: Status; isLoading: boolean};

type Preset = {name: string; presetNameId: string};

/** What the rules know beside the page. */
type Traits<OwnPreset> = {
  currentPreset?: OwnPreset;
  currentProgram: {cookingTime: {hours: number; minutes: number}};
};

type Family<Status extends string, OwnState, OwnEvent, OwnTraits, OwnPreset, Memory> = {
  initial: OwnState;
  reduce: Reduce<OwnState, CookingEvent<OwnPreset> | OwnEvent, OwnTraits, Memory>;
  traits: OwnTraits;
  remember: (memory: Memory) => void;
  reads?: string[];
  read?: (link: Link) => Promise<Partial<Reply> | null>;
  readBriefly?: (link: Link) => Promise<Partial<Reply> | null>;
  presets: OwnPreset[];
  runOf: (state: OwnState, traits: OwnTraits) => CookingRun;
  /** What stands under the appliance's name. */
  statusTexts: Record<Status, string>;
  /** The program is over, and the food is only kept warm. */
  warmStatus: NoInfer<Status>;
  /** The first command that a recipe takes; none where the phone keeps it until the start. */
  recipeCommand?: string;
  /** The family's word for it in the statistics; without one its views are not counted. */
  trackedAs?: string;
};

/**
 * The control page of an appliance that cooks: what it is doing, the notice of its end, the recipe that it is given, and
 * what the pages of all families take of that.
 */
export const useCookingPage = <
  Status extends string,
  OwnState extends State<Status>,
  OwnEvent,
  OwnPreset extends Preset,
  OwnTraits extends Traits<OwnPreset>,
  Memory,
>(
  {device, link, presets: recipe}: CookingPageProps,
  family: Family<Status, OwnState, OwnEvent, OwnTraits, OwnPreset, Memory>,
) => {
  const {traits, presets, warmStatus, recipeCommand, runOf, statusTexts, trackedAs} = family;
  const {currentPreset, currentProgram} = traits;
  const {state, tell, look, reconnect} = useAppliance({...family, link});
  const {status} = state;
  const withdrawNotice = useFinishNotice({
    device,
    run: runOf(state, traits),
    cookingMinutes: joinTime(currentProgram.cookingTime),
    programName: currentPreset?.name,
    isLoading: state.isLoading,
  });
  const isTakingRecipe = useRecipeProgram({
    recipe,
    presets,
    isReady: !recipeCommand || link.can(recipeCommand),
    look,
    warmStatus,
    take: (preset, recipe) => tell({type: 'takeRecipe', preset, recipe}),
  });
  const isLoading = state.isLoading || isTakingRecipe;
  const [isStarting, setIsStarting] = useState(false);
  const start = () => {
    setIsStarting(true);
    return tell({type: 'start'}).finally(() => setIsStarting(false));
  };
  const {isCookbookAvailable, cmsDeviceId} = useCookbook(device.model);
  useDeviceHeaderTitle(device.name, !isLoading && statusTexts[status]);
  useTrackAppliance(trackedAs, device.model);
  return {
    state,
    tell,
    page: {
      status,
      isLoading,
      isStarting,
      currentProgram: currentPreset,
      programDuration: currentProgram.cookingTime,
      onProgramStart: start,
      onProgramStop: () => withdrawNotice(tell({type: 'stop'})),
      onReconnect: reconnect,
    },
    isCookbookAvailable,
    /** For the route of the recipe book. */
    cookbook: {deviceName: device.name, cmsDeviceId},
  };
};
