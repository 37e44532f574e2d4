import {useEffect, useRef, useState} from 'react';
import {useFinishProgram} from '@/entities/device';
import type {Link} from '@/entities/link';
import {apiErrorGuard} from '@/shared/api';
import {isConnecting, type Reply} from '@/shared/ble';
import {createConductor, type Surroundings} from './conductor';
import {lineTo} from './line';
import type {Reduce} from './outcome';
import {type Rhythm, useReadings} from './use-readings';
import {useVainWait} from './use-vain-wait';

type Options<State, Event, Traits, Memory, Reading> = {
  link: Link;
  initial: State;
  reduce: Reduce<State, Event, Traits, Memory, Reading>;
  /** What the rules have to know beside the page's own state. */
  traits: Traits;
  remember?: (memory: Memory) => void;
  /** The commands that a reading takes. */
  reads?: string[];
  read?: (link: Link) => Promise<Reading | null>;
  /** Asked just before an order, if another page has given one, and just after: less than a whole reading may do. */
  readBriefly?: (link: Link) => Promise<Reading | null>;
  rhythm?: Rhythm;
};

/** Runs a page of an appliance by the rules of its family. */
export const useAppliance = <
  State extends {isLoading: boolean},
  Event,
  Traits,
  Memory = never,
  Reading = Partial<Reply>,
>({
  initial,
  reduce,
  reads = ['GetFullProgram'],
  read = readAll as (link: Link) => Promise<Reading | null>,
  readBriefly,
  rhythm = 'inFocus',
  ...given
}: Options<State, Event, Traits, Memory, Reading>) => {
  const {link} = given;
  const [state, draw] = useState(initial);
  const [isTryingAgain, setIsTryingAgain] = useState(false);
  const around = useRef<Surroundings<State, Traits, Memory, Reading>>(null);
  const [{hear, order, ask, look, refresh}] = useState(() =>
    createConductor({
      line: lineTo(link),
      initial,
      reduce,
      around: () => around.current as Surroundings<State, Traits, Memory, Reading>,
    }),
  );
  const isWaiting = state.isLoading && link.state === 'ready';
  const {isInVain, countAnswer} = useVainWait(isWaiting, reads.every(link.can));
  const onReading = (reading: Reading | null) => {
    hear({type: 'read', reading});
    countAnswer();
  };
  const {readNow, dropUnderWay} = useReadings({link, reads, read, rhythm, onReading, onFocus: refresh});
  const {send} = useFinishProgram({onError: apiErrorGuard()});
  around.current = {
    ...given,
    draw,
    read: (!state.isLoading && readBriefly) || read,
    readNow: () => readNow(readBriefly && (() => readBriefly(link))),
    dropReadings: dropUnderWay,
    report: programId => send({deviceId: link.deviceId, programId, completedAt: new Date().toISOString()}),
  };
  useEffect(() => hear({type: 'link', state: link.state}), [hear, link.state]);
  useEffect(() => {
    if (isInVain) hear({type: 'link', state: 'lost'});
  }, [isInVain, hear]);

  /** An appliance that can be asked is asked at once; one that was lost is connected again. */
  const reconnect = async () => {
    setIsTryingAgain(true);
    await (link.state === 'ready' ? readNow() : link.reconnect());
    setIsTryingAgain(false);
  };

  return {
    state: isTryingAgain || isConnecting(link) ? {...state, isLoading: true} : state,
    /**
     * What a person wants. Resolves with false when the appliance has not obeyed. A button that is given this promise
     * shows that it was heard. A page that reads once, or never, goes on by what it knows.
     */
    tell: rhythm === 'once' || rhythm === 'never' ? order : ask,
    look,
    reconnect,
    /** For a page that shows nothing of an appliance it has not read: given when it has waited in vain. */
    onRetry: isInVain && !isTryingAgain ? reconnect : undefined,
  };
};

const readAll = (link: Link) => link.send('GetFullProgram');
