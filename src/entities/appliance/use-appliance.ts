import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {useFinishProgram} from '@/entities/device';
import type {Link} from '@/entities/link';
import {apiErrorGuard} from '@/shared/api';
import type {Reply} from '@/shared/ble';
import {useFocusPoll} from '@/shared/lib/poll';
import {createConductor, type Surroundings} from './conductor';
import {lineTo} from './line';
import type {Reduce} from './outcome';

type Options<State, Event, Model, Kept, Reading> = {
  link: Link;
  initial: State;
  reduce: Reduce<State, Event, Model, Kept, Reading>;
  /** What the rules have to know beside the page's own state. */
  model: Model;
  keep?: (kept: Kept) => void;
  /** The commands that a reading takes. */
  reads?: string[];
  read?: (link: Link) => Promise<Reading | null>;
  /** "always" goes on under the screens above this one; "once" reads as soon as the appliance can be asked. */
  rhythm?: 'inFocus' | 'always' | 'once';
};

/** Runs a page of an appliance by the rules of its family. */
export const useAppliance = <
  State extends {isLoading: boolean},
  Event,
  Model,
  Kept = never,
  Reading = Partial<Reply>,
>({
  initial,
  reduce,
  reads = ['GetFullProgram'],
  read = readAll as (link: Link) => Promise<Reading | null>,
  rhythm = 'inFocus',
  ...given
}: Options<State, Event, Model, Kept, Reading>) => {
  const {link} = given;
  const [state, draw] = useState(initial);
  const around = useRef<Surroundings<State, Model, Kept, Reading>>(null);
  const [{tell, ask, refresh}] = useState(() =>
    createConductor({
      line: lineTo(link),
      initial,
      reduce,
      around: () => around.current as Surroundings<State, Model, Kept, Reading>,
    }),
  );
  const canRead = reads.every(link.can);
  const isLive = rhythm !== 'once';
  const poll = useFocusPoll<Reading>({
    read: () => read(link),
    onReading: reading => tell({type: 'read', reading}),
    every: link.readEvery,
    isOn: canRead && isLive,
    startsAtOnce: link.readsAtOnce,
    inFocusOnly: rhythm === 'inFocus',
  });
  const {mutate} = useFinishProgram({onError: apiErrorGuard()});
  around.current = {
    ...given,
    draw,
    read,
    report: programId => mutate({deviceId: link.deviceId, programId, completedAt: new Date().toISOString()}),
    readNow: poll.readNow,
    dropReadings: poll.dropUnderWay,
  };

  useEffect(() => tell({type: 'link', state: link.state}), [tell, link.state]);
  useEffect(() => {
    if (!isLive && canRead) poll.readNow();
  }, [isLive, canRead, poll]);
  useFocusEffect(
    useCallback(() => {
      if (!isLive) return;
      refresh();
      return poll.dropUnderWay;
    }, [isLive, refresh, poll]),
  );

  const [isTryingAgain, setIsTryingAgain] = useState(false);
  return {
    state: isTryingAgain ? {...state, isLoading: true} : state,
    tell: isLive ? ask : tell,
    /** An appliance that can be asked is asked at once; one that was lost is connected again. */
    reconnect: async () => {
      setIsTryingAgain(true);
      await (link.state === 'ready' ? poll.readNow() : link.reconnect());
      setIsTryingAgain(false);
    },
  };
};

const readAll = (link: Link) => link.send('GetFullProgram');
