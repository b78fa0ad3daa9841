import { updateSharedRecord } from '@/device/sharedRecord';
import { failureKind, isError, toResult } from './AppError';
import { session, subjectOf } from './session';

interface Attempt {
  /** The kind of change, e.g. "card" or "document". */
  purpose: string;
  /** Content of the request, e.g. a card or an amount. A different payload gets a different id. */
  payload: string | number | object;
  /** Creates an id in the format that the service expects. Default: a UUID. */
  createId?: () => string;
  /** Retries once if there is no response. Not for cards, which only the user may send again. */
  isRepeated?: boolean;
}

type StoredIds = Record<string, { id: string; since: number } | undefined>;

const STORAGE_KEY = 'idempotency';

/** After a day, the same request counts as a new one. */
export const MAX_ID_AGE_MS = 24 * 60 * 60 * 1000;

async function findOrStoreId(key: string, createId: () => string): Promise<string> {
  const newEntry = { id: createId(), since: Date.now() };
  const ids = await updateSharedRecord<StoredIds>(STORAGE_KEY, (storedIds = {}) => {
    const recent = Object.entries(storedIds).filter(
      ([, entry]) => newEntry.since - (entry?.since ?? 0) < MAX_ID_AGE_MS,
    );
    return { [key]: newEntry, ...Object.fromEntries(recent) };
  });
  return ids[key]?.id ?? newEntry.id;
}

async function removeId(key: string, id: string): Promise<void> {
  await updateSharedRecord<StoredIds>(STORAGE_KEY, (storedIds = {}) =>
    storedIds[key]?.id === id ? { ...storedIds, [key]: undefined } : storedIds,
  );
}

/**
 * Whether the service refused the change. Errors such as 401 and 429 don't count, as an earlier attempt may
 * have succeeded.
 */
const isRefused = (failure: unknown): boolean => failureKind(failure) === 'refused';

/** Sends a change that may happen twice. Retries once if there is no response. */
export async function sendWithRetry<Result>(send: () => Promise<Result>): Promise<Result> {
  const firstAttempt = send();
  const [thrownError, result] = await toResult(firstAttempt);
  const failure = isError(result) ? result : thrownError;
  return failure && failureKind(failure) === 'unanswered' ? send() : firstAttempt;
}

/**
 * Rejects functions without a return value at compile time: `undefined` means that the outcome is unknown.
 */
// biome-ignore lint/suspicious/noConfusingVoidType: this is the return type of such functions
type ReturnsOutcome<Result> = [Result] extends [void] ? never : unknown;

/**
 * Sends a change that must not happen twice, such as a new card or a document, with an idempotency id. The id
 * stays the same for the same user and request until the outcome is known, even in another tab or after a
 * reload.
 *
 * `send` can be the request alone or include the steps after it. If it returns undefined, or fails without a
 * response, the outcome is unknown: the next attempt uses the same id.
 */
export async function withIdempotencyId<Result>(
  { purpose, payload, createId = () => crypto.randomUUID(), isRepeated = false }: Attempt,
  send: ((idempotencyId: string) => Promise<Result>) & ReturnsOutcome<Result>,
): Promise<Result> {
  const key = JSON.stringify([subjectOf(session.token) ?? null, purpose, payload]);
  const id = await findOrStoreId(key, createId);
  try {
    const result = await (isRepeated ? sendWithRetry(() => send(id)) : send(id));
    const isSettled = isError(result) ? isRefused(result) : result !== undefined;
    if (isSettled) await removeId(key, id);
    return result;
  } catch (failure) {
    if (isRefused(failure)) await removeId(key, id);
    throw failure;
  }
}
