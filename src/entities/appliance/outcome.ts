import type {ConnectionState, Reply} from '@/shared/ble';
import type {Step} from './step';
import type {Ending} from './steps';

/** What comes to every appliance's page from outside. */
export type ApplianceEvent<Reading = Partial<Reply>> =
  | {type: 'link'; state: ConnectionState}
  /** Null when the appliance did not answer. */
  | {type: 'read'; reading: Reading | null};

/** What an event makes of a page, and what it sets off. */
export type Outcome<State, Memory = never> = {
  state: State;
  /**
   * Commands for the appliance. If one of them can't be sent now, nothing happens of what a person wants. What the
   * appliance has told holds all the same, and the steps have failed.
   */
  steps?: Step[];
  /**
   * Nobody has asked for the steps: nobody hears when they fail. So it is with what follows a reading, unless that says
   * false.
   */
  isUnasked?: boolean;
  /** What follows once all have been answered as they had to be. */
  done?: (state: State) => Outcome<State, Memory>;
  /** What follows when one is refused, or they break off. */
  failed?: (state: State, ending?: Ending) => Outcome<State, Memory>;
  /** The state is read at once, between two ticks. */
  isReadAgain?: boolean;
  /** The id of a program that has ended. The cloud keeps a history of them. */
  finished?: string;
  /** What the phone remembers of the appliance when the page has gone. */
  remember?: Memory;
};

/** All rules of a family: what its page shows, and what is sent when. Knows neither screen nor link. */
export type Reduce<State, Event, Traits, Memory = never, Reading = Partial<Reply>> = (
  state: State,
  event: Event | ApplianceEvent<Reading>,
  traits: Traits,
) => Outcome<State, Memory>;

/** What the link alone says of a page: it waits for its next reading, or has nothing to show. */
export const followLink = (state: ConnectionState) =>
  state === 'lost' || state === 'refused'
    ? ({isLoading: false, status: 'NOT_AVAILABLE'} as const)
    : {isLoading: true};

/** For `done`: the appliance has obeyed, and the page shows it. */
export const become =
  <State extends {status: unknown}>(status: State['status']) =>
  (state: State) => ({state: {...state, status}});

/** For `done`: what has become of the order is worth asking at once. */
export const readAgain = <State>(state: State) => ({state, isReadAgain: true});
