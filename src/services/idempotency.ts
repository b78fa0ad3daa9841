import { updateSharedRecord } from '@/device/sharedRecord';
import { failureKind, isError, toResult } from './AppError';
import { session, subjectOf } from './session';

interface Attempt {
  /** What it is for, such as "payout". */
  purpose: string;
  /** What exactly is asked: this group, this card, this amount. Asking for anything else is another attempt. */
  asked: string | number | object;
  /** Makes an id in the form that the service wants; a UUID unless said otherwise. */
  draw?: () => string;
  /** Without an answer it goes out once more by itself. Not for what costs money: that takes a press. */
  isRepeated?: boolean;
}

type KeptIds = Record<string, { id: string; since: number } | undefined>;

const STORAGE_KEY = 'idempotency';

/** Who comes back a day later has seen how it ended, and asks for something new. */
export const LONGEST_KEPT_MS = 24 * 60 * 60 * 1000;

async function keptId(key: string, draw: () => string): Promise<string> {
  const fresh = { id: draw(), since: Date.now() };
  const ids = await updateSharedRecord<KeptIds>(STORAGE_KEY, (now = {}) => {
    const recent = Object.entries(now).filter(
      ([, kept]) => fresh.since - (kept?.since ?? 0) < LONGEST_KEPT_MS,
    );
    return { [key]: fresh, ...Object.fromEntries(recent) };
  });
  return ids[key]?.id ?? fresh.id;
}

async function drop(key: string, id: string): Promise<void> {
  await updateSharedRecord<KeptIds>(STORAGE_KEY, (now = {}) =>
    now[key]?.id === id ? { ...now, [key]: undefined } : now,
  );
}

/** A refusal of the matter itself. One at the door (too many requests, no session) says nothing of the try before. */
const isRefused = (failure: unknown): boolean => failureKind(failure) === 'refused';

/** Sends what can be sent twice: without an answer it goes out once more. */
export async function sendAgain<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const first = send();
  const [raised, answer] = await toResult(first);
  const failure = isError(answer) ? answer : raised;
  return failure && failureKind(failure) === 'unanswered' ? send() : first;
}

/** A function that returns nothing would always look as if the outcome were open. */
// biome-ignore lint/suspicious/noConfusingVoidType: it is what such a function gives
type SaysHowItEnded<Answer> = [Answer] extends [void] ? never : unknown;

/**
 * Sends what must not happen twice, such as a payment, under an id by which the service knows a repetition. The id stays the
 * same for the same user and the same matter, also in another tab and after a reload, until the outcome is known.
 *
 * `send` may be the request alone or all that follows it. It ends with an answer, or with `undefined` or an unanswered
 * failure while nobody knows how it went: then the next attempt repeats this one instead of paying again.
 */
export async function withIdempotencyId<Answer>(
  { purpose, asked, draw = () => crypto.randomUUID(), isRepeated = false }: Attempt,
  send: ((idempotencyId: string) => Promise<Answer>) & SaysHowItEnded<Answer>,
): Promise<Answer> {
  const key = JSON.stringify([subjectOf(session.token) ?? null, purpose, asked]);
  const id = await keptId(key, draw);
  try {
    const answer = await (isRepeated ? sendAgain(() => send(id)) : send(id));
    const isSettled = isError(answer) ? isRefused(answer) : answer !== undefined;
    if (isSettled) await drop(key, id);
    return answer;
  } catch (failure) {
    if (isRefused(failure)) await drop(key, id);
    throw failure;
  }
}
