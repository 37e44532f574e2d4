/*
 * Hands the Wi-Fi name and password, with the broker's host and port for the current environment,
 * to an appliance over UDP, and keeps the state that the page shows. One attempt counts at a time:
 * a new connect or the unmount aborts the one before, which then neither changes the state nor
 * calls back.
 */
import {useEffect, useRef, useState} from 'react';
import {type Environment, useEnvironment} from '@/entities/environment';
import {brokerHost} from '@/shared/config';
import {udp} from '@/shared/platform/udp';
import {provision, type SoftApDeviceInfo} from './provision';

const brokerPorts: Record<Environment, string> = {dev: '8885', test: '8883', stage: '8884', prod: '8883'};

type Attempt = {
  ssid: string;
  password: string;
  onSuccessConnection: (device: SoftApDeviceInfo) => void;
};

/** Sets up an appliance whose own network the phone has joined. An attempt ends with its page. */
export const useConnect = () => {
  const {environment} = useEnvironment();
  const [state, setState] = useState<'connecting' | 'success' | 'fail'>();
  const running = useRef<AbortController>(undefined);
  // The ref is read when the cleanup runs, so it is the latest attempt that gets aborted.
  useEffect(() => () => running.current?.abort(), []);

  const connect = ({ssid, password, onSuccessConnection}: Attempt) => {
    const attempt = new AbortController();
    running.current?.abort();
    running.current = attempt;
    setState('connecting');
    const network = {ssid, password, server: brokerHost(environment), port: brokerPorts[environment]};
    provision(udp.open, network, attempt.signal).then(
      device => {
        // An answer after the abort must not overwrite the state of a newer attempt.
        if (attempt.signal.aborted) return;
        setState('success');
        onSuccessConnection(device);
      },
      () => attempt.signal.aborted || setState('fail'),
    );
  };

  return {state, connect};
};
