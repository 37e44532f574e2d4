/*
 * Ties an iron's link to its control page. useAppliance starts from newIron and keeps the state
 * through reduceIron; the page shows that state and answers with tell. In safe mode the screen is
 * kept awake, and what keepAwake returns serves as the effect's cleanup.
 */
import {useEffect} from 'react';
import {useAppliance, useTrackAppliance} from '@/entities/appliance';
import {newIron, reduceIron, statusHeaderMap, useIronParameters} from '@/entities/iron';
import {Iron} from '@/pages/iron';
import type {ControlPageProps} from '@/screens/gated-stack';
import {screen} from '@/shared/platform/screen';
import {useDeviceHeaderTitle} from '@/widgets/device-header';

/** An iron's control page. */
export const IronConnector = ({device, link}: ControlPageProps) => {
  const {model, name} = device;
  const {state, tell, reconnect} = useAppliance({
    link,
    initial: newIron,
    reduce: reduceIron,
    traits: useIronParameters({model}),
    rhythm: 'always',
  });
  // Passes false in place of a status while loading, so the initial state's status is not shown as
  // the iron's own.
  useDeviceHeaderTitle(name, !state.isLoading && statusHeaderMap[state.status]);
  useTrackAppliance('iron', model);

  // A phone that falls asleep may lose the iron, which then goes off.
  useEffect(() => (state.isSafeMode ? screen.keepAwake() : undefined), [state.isSafeMode]);

  return (
    <Iron
      {...state}
      onChangeSafeMode={isOn => tell({type: 'flip', name: 'isSafeMode', isOn})}
      onTurnOff={() => tell({type: 'stop'})}
      onReconnect={reconnect}
    />
  );
};
