/*
 * Runs the coffee maker's control page. useAppliance feeds what the link reports through
 * reduceCoffeeMaker into `state`, and the page's presses go back through `tell` as events. What
 * the model offers decides which controls are available, and the appliance's clock is set from the
 * phone when that is possible. The delay timer and the recipes open as further routes.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useAppliance, useCookbook, useTrackAppliance} from '@/entities/appliance';
import {
  canSetClock,
  newCoffeeMaker,
  reduceCoffeeMaker,
  statusHeaderMap,
  useCoffeeMakerFunctions,
  useCoffeeMakerTraits,
} from '@/entities/coffee-maker';
import {CoffeeMaker} from '@/pages/coffee-maker';
import type {ControlPageProps} from '@/screens/gated-stack';
import {useMove} from '@/shared/routes';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import type {CoffeeMakerRoutes} from './routes';

/** A coffee maker's control page, whatever carries its commands. */
export const CoffeeMakerConnector = ({device, link}: ControlPageProps) => {
  const {model, name: deviceName} = device;
  const {state, tell, reconnect} = useAppliance({
    link,
    initial: newCoffeeMaker,
    reduce: reduceCoffeeMaker,
    traits: useCoffeeMakerTraits(model),
    rhythm: 'always',
  });
  const functions = useCoffeeMakerFunctions(device);
  const {isCookbookAvailable, cmsDeviceId} = useCookbook(model);
  const {to} = useMove<CoffeeMakerRoutes>();
  // While loading, the second argument is false, so no status text is given for a state that is
  // not known yet.
  useDeviceHeaderTitle(deviceName, !state.isLoading && statusHeaderMap[state.status]);
  useTrackAppliance('coffeemaker', model);

  const isFocused = useIsFocused();
  // Both must agree: the model has a clock to set, and the current link can carry the command.
  const hasClock = functions.isCoffeeMakerTimeSynchronizationAvailable && link.can('SetCurrentTime');
  const isClockDue = isFocused && hasClock && canSetClock(state);
  // Depends on the boolean and not on the whole state, so further reports do not send the time
  // again while it stays true. Leaving the page and coming back makes it due anew if canSetClock
  // still allows it.
  useEffect(() => {
    if (isClockDue) tell({type: 'setClock', now: new Date()});
  }, [isClockDue, tell]);

  // The state is spread first, so the props named below win over fields of the same name.
  return (
    <CoffeeMaker
      {...state}
      hasSoundNotifications={state.isSound}
      isAromaAvailable={functions.isCoffeeMakerAromaAvailable}
      isSoundNotificationsAvailable={functions.isCoffeeMakerSoundNotificationsAvailable}
      isLockingAvailable={functions.isCoffeeMakerLockingAvailable}
      isCoffeeMakerRecipesAvailable={isCookbookAvailable}
      onChangeAroma={isOn => tell({type: 'flip', name: 'isAroma', isOn})}
      onChangeNotifications={isOn => tell({type: 'flip', name: 'isSound', isOn})}
      onChangeBlock={isOn => tell({type: 'flip', name: 'isBlocked', isOn})}
      onProgramStart={() => tell({type: 'start'})}
      onProgramStop={() => tell({type: 'stop'})}
      onReconnect={reconnect}
      onTimerPress={() =>
        to('coffeeMakerDelayTimer', {
          defaultHours: state.currentTimeHours,
          defaultMinutes: state.currentTimeMinutes,
        })
      }
      onRecipesPress={() => to('coffeeMakerRecipes', {deviceName, cmsDeviceId})}
    />
  );
};
