/*
 * What the phone's reporter and the browser's console both offer, so that callers need not tell
 * them apart.
 */
import type {ComponentType} from 'react';

export type CrashReports = {
  start(address: string): void;
  wrap<P extends Record<string, unknown>>(root: ComponentType<P>): ComponentType<P>;
  capture(error: unknown): void;
};
