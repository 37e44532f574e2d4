/*
 * Registers the device, then keeps the user on the room page until two things are there: the
 * cloud's answer, held in `next`, and word from useIsInCloud that the appliance is reached.
 * Together, with no request running or failed, they lead on to the result page. If the wait that
 * starts with the answer runs out first, an alert offers to continue anyway or to return to the
 * WiFi credentials.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent, useState} from 'react';
import {usePostDeviceConnection} from '@/entities/device';
import {$wiFiStore} from '@/entities/session';
import {RoomSelectWiFi} from '@/pages/room-select-wi-fi';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {useIsInternetReachable} from '@/shared/lib/use-is-internet-reachable';
import {startPatience} from '@/shared/lib/while-in-front';
import type {NamedDevice} from '../routes';
import {useAddingMove} from '../use-adding-move';
import {tellNotInNetwork} from './not-in-network';
import {onRefusal} from './on-refusal';
import {networkRequest} from './registration-request';
import {useIsInCloud} from './use-is-in-cloud';
import {useRoomChoice} from './use-room-choice';

/**
 * Leaves time for about three looks at the cloud, since useIsInCloud asks every 6 seconds.
 */
const WAIT_MS = 20_000;

/** Registers an appliance that the cloud commands, and waits until the cloud has heard of it. */
export const RoomSelectWiFiConnector = ({device}: {device: NamedDevice}) => {
  const {to, leaveFor} = useAddingMove();
  const {ssid} = useUnit($wiFiStore);
  const {isFresh, ...choice} = useRoomChoice(device);
  // Some phones take a network for one without internet, though the cloud answers through it.
  const isOnline = useIsInternetReachable() === true || isFresh;
  const whenOnTop = useWhenOnTop();
  /** What the cloud has answered, as the page to go on to. */
  const [next, setNext] = useState<'connectDeviceAdded' | 'connectDeviceConflict'>();
  // Nothing sets this back to false: once the wait is over, the polling stays off for as long as
  // the screen is mounted.
  const [isWaitOver, setIsWaitOver] = useState(false);
  const isInCloud = useIsInCloud(device, !isWaitOver);

  const {send, isLoading, isError} = usePostDeviceConnection({
    onError: onRefusal({409: () => setNext('connectDeviceConflict')}),
  });
  // A 409 sets isError too, yet it is an answer with a page of its own; counted as a failure, it
  // would hold the effect below back.
  const hasFailed = isError && next !== 'connectDeviceConflict';
  // Another room can be chosen until the cloud has heard of the appliance.
  const register = (roomId: string) =>
    send(networkRequest(device, roomId, 'WIFI'), ({isNew}) =>
      setNext(isNew ? 'connectDeviceAdded' : 'connectDeviceConflict'),
    );

  const goOn = useEffectEvent(() => {
    // The added page takes params and the conflict page none, hence two calls.
    if (next === 'connectDeviceAdded') leaveFor(next, {deviceModel: device.deviceModel});
    else if (next) leaveFor(next);
  });
  // isLoading matters when another room is sent after a first answer: `next` still holds the old
  // result, which must not lead on while the new request runs.
  useEffect(() => {
    if (next && isInCloud && !isLoading && !hasFailed) whenOnTop(goOn);
  }, [next, isInCloud, isLoading, hasFailed, whenOnTop]);

  // The clock needs an answer and focus. What startPatience returns becomes the cleanup, run when
  // focus is lost, and the next focus calls it again with the full WAIT_MS.
  useFocusEffect(
    useCallback(() => {
      if (!next || isWaitOver) return;
      return startPatience(() => setIsWaitOver(true), WAIT_MS);
    }, [next, isWaitOver]),
  );

  const tell = useEffectEvent(() => {
    // Rebuilds the selection that the credentials screen takes, with the user's own name for the
    // device as deviceName.
    const {deviceModel, deviceType, deviceUserName} = device;
    const params = {deviceModels: [deviceModel], deviceType, deviceName: deviceUserName};
    tellNotInNetwork({
      ssid,
      onContinue: goOn,
      onSettings: () => to('scanDevice', {screen: 'connectWiFiDeviceCredentials', params}),
    });
  });
  // Runs at each focus, so coming back with the wait over and the appliance still not reached
  // brings the alert up again.
  useFocusEffect(
    useCallback(() => {
      if (isWaitOver && !isInCloud) tell();
    }, [isWaitOver, isInCloud]),
  );

  return (
    <RoomSelectWiFi
      {...choice}
      isOnline={isOnline}
      isWaiting={next !== undefined && !isWaitOver && !hasFailed}
      isLoading={isLoading}
      hasFailed={hasFailed}
      onSelectRoom={register}
    />
  );
};
