import type {User} from '../user';
import type {World} from '../world';

export type Call = {
  world: World;
  /** Whose bearer came with the request; operations of the open table have none. */
  user: User;
  /** The parts of the path that stand in braces. */
  path: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | string[] | undefined>;
  // biome-ignore lint/suspicious/noExplicitAny: what a phone sends is checked by each operation as far as it matters
  body: any;
};

/** "POST /v1/rooms/{roomId}" → what it does; the result is the answer's body. */
export type Operations = Record<string, (call: Call) => unknown>;

/** An answer other than 200, with the cloud's error body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly payload: object | null = null,
  ) {
    super(code);
  }
}
