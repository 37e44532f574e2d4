import {useEffect} from 'react';
import {useAppliance, useTrackAppliance} from '@/entities/appliance';
import type {LocalDevice} from '@/entities/device';
import {newIron, reduceIron, statusHeaderMap, useIronParameters} from '@/entities/iron';
import {useLink} from '@/entities/link';
import {Iron} from '@/pages/iron';
import {screen} from '@/shared/platform/screen';
import {StubTemplate} from '@/shared/ui/templates';
import {useDeviceHeaderTitle} from '@/widgets/device-header';

/** An iron's control page. */
export const IronConnector = ({device}: {device: LocalDevice}) => {
  const {model, name} = device;
  const link = useLink(device, {isControlPage: true});
  const {state, tell, reconnect} = useAppliance({
    link,
    initial: newIron,
    reduce: reduceIron,
    model: useIronParameters({model}),
    rhythm: 'always',
  });
  useDeviceHeaderTitle(name, !state.isLoading && statusHeaderMap[state.status]);
  useTrackAppliance('iron', model);

  // A phone that falls asleep may lose the iron, which then goes off.
  useEffect(() => (state.isSafeMode ? screen.keepAwake() : undefined), [state.isSafeMode]);

  if (link.state === 'unsupported') return <StubTemplate title="Не поддерживается" />;
  const isUnreadable = link.state === 'ready' && !link.can('GetFullProgram');
  return (
    <Iron
      {...state}
      isLoading={state.isLoading && !isUnreadable}
      onChangeSafeMode={isOn => tell({type: 'flip', name: 'isSafeMode', isOn})}
      onTurnOff={() => tell({type: 'stop'})}
      onReconnect={reconnect}
    />
  );
};
