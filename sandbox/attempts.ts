import { refuse } from './refuse.ts';
import { MINUTE } from './seeds/time.ts';
import { state } from './state.ts';

/**
 * Records an attempt. Refuses the request with status 429 after too many recent attempts of the same kind.
 */
export function limitAttempts(
  kind: string,
  { allowed, minutes, message }: { allowed: number; minutes: number; message: string },
): void {
  const recent = (state.attempts[kind] ?? []).filter((time) => time > Date.now() - minutes * MINUTE);
  if (recent.length >= allowed) refuse(429, message);
  state.attempts[kind] = [...recent, Date.now()];
}

export function forgetAttempts(kind: string): void {
  delete state.attempts[kind];
}
