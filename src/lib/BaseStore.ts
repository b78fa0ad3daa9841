import { computed, configure, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { discardPendingResponses, latestOnly } from './latestOnly';
import { type ValueAt, valueAt } from './valueAt';

configure({ enforceActions: 'observed', computedRequiresReaction: true });

type Annotations = Record<string, typeof observable | typeof observableRef | typeof computed | true>;

/** Stores to reset at sign-out, in the order of their creation. */
const signedInStores = new Set<SimpleStore>();

export type LoadStatus = 'PENDING' | 'SUCCESS' | 'ERROR';

/** Response of a successful request. Requests can fail by rejecting, or by resolving to an error. */
type SuccessfulResponse<Data> = Exclude<Data, Error>;

const asError = (reason: unknown): Error =>
  reason instanceof Error ? reason : new Error('Failed', { cause: reason });

function setValueAt(record: object, path: string, value: unknown): void {
  const names = path.split('.');
  const field = names.pop() as string;
  const parent = names.length ? valueAt(record, names.join('.')) : record;
  if (typeof parent !== 'object' || parent === null)
    throw new Error(`${record.constructor.name} has no record at "${path}"`);
  runInAction(() => Reflect.set(parent, field, value));
}

/** Base class without `set`, for stores whose fields are only changed by their own methods. */
export class SimpleStore {
  /** Fields observed by reference instead of deeply, such as DOM elements, functions and other stores. */
  static readonly byReference: readonly string[] = [];

  #requestGuards = new Map<string, ReturnType<typeof latestOnly>>();

  /** Assigns the default values. Called when the store is created and at each reset. */
  factory?(): void;

  reset(): void {
    this.cancelRequests();
    this.factory?.();
  }

  /** Ignores the responses of all pending requests. The store keeps its data. */
  cancelRequests(): void {
    for (const guard of this.#requestGuards.values()) guard.cancel();
  }

  /**
   * Runs a request whose response the store keeps:
   *
   *     getCard() {
   *       return this.trackRequest('status', financialClient.get<SavedCard>('/card'), (card) => {
   *         this.card = card;
   *       });
   *     }
   *
   * `name` is the field with the loading state ("status", "status.card"), or any other name if there is none
   * ("card"). A newer request of the same name, a reset and a sign-out cancel the request. If the request
   * fails, the store keeps its data, and `onFailure` is called.
   *
   * Resolves to true on success, to false on failure, and to undefined if the request was cancelled.
   */
  protected trackRequest<Data>(
    name: string,
    request: Promise<Data>,
    onSuccess: (response: SuccessfulResponse<Data>) => void,
    onFailure?: (failure: Error) => void,
  ): Promise<boolean | undefined> {
    const guard = this.#requestGuards.get(name) ?? latestOnly();
    this.#requestGuards.set(name, guard);
    const setStatus = (status: LoadStatus) => {
      if (/^status(\.|$)/.test(name)) setValueAt(this, name, status);
    };
    setStatus('PENDING');
    return applyResponse(
      request,
      guard.start(),
      (response) => {
        onSuccess(response);
        setStatus('SUCCESS');
      },
      (failure) => {
        onFailure?.(failure);
        setStatus('ERROR');
      },
    );
  }

  protected cancelRequest(name: string): void {
    this.#requestGuards.get(name)?.cancel();
  }

  /**
   * Applies the response of a request that changes data. Unlike `trackRequest`, only a sign-out cancels it:
   * the service has made the change, even if newer requests were sent or the store was reset meanwhile.
   */
  protected trackChange<Data>(
    request: Promise<Data>,
    onSuccess: (response: SuccessfulResponse<Data>) => void,
    onFailure?: (failure: Error) => void,
  ): Promise<boolean | undefined> {
    return applyResponse(request, latestOnly().start(), onSuccess, onFailure);
  }
}

async function applyResponse<Data>(
  request: Promise<Data>,
  isCurrent: () => boolean,
  onSuccess: (response: SuccessfulResponse<Data>) => void,
  onFailure?: (failure: Error) => void,
): Promise<boolean | undefined> {
  const response: unknown = await request.catch(asError);
  if (!isCurrent()) return undefined;
  return runInAction(() => {
    try {
      if (response instanceof Error) throw response;
      onSuccess(response as SuccessfulResponse<Data>);
      return true;
    } catch (failure) {
      // A malformed response counts as a failure.
      if (failure !== response) console.error('Invalid response', failure);
      onFailure?.(asError(failure));
      return false;
    }
  });
}

/**
 * Base class of the stores: observable fields, default values and requests to the services. Use `createStore`
 * for singletons, and `createInstance` for stores with several instances.
 */
export class BaseStore extends SimpleStore {
  /**
   * Sets a field from outside the store, such as `UserStore.set('user.verified', true)`, or the field that a
   * form input is bound to. Inside the store, assign it directly: `this.user.verified = true`.
   */
  set<const Path extends string>(path: Path, value: ValueAt<this, Path>): void {
    setValueAt(this, path, value);
  }
}

/**
 * Makes fields observable, methods actions, and getters that begin with "_" computed values. Other getters
 * stay plain. `true` stands for `autoAction`: such a method is an action when called from an event, and
 * tracked when called while rendering.
 */
function annotationsOf(store: SimpleStore): Annotations {
  const { byReference } = store.constructor as typeof SimpleStore;
  const annotations: Annotations = {};
  for (const field of Object.keys(store)) {
    annotations[field] = byReference.includes(field) ? observableRef : observable;
  }
  for (
    let prototype = Object.getPrototypeOf(store);
    prototype !== Object.prototype;
    prototype = Object.getPrototypeOf(prototype)
  ) {
    for (const [name, member] of Object.entries(Object.getOwnPropertyDescriptors(prototype))) {
      if (name === 'constructor' || name in annotations) continue;
      if (typeof member.value === 'function') annotations[name] = true;
      else if (member.get && name.startsWith('_')) annotations[name] = computed;
    }
  }
  return annotations;
}

/** Creates a store with several instances, such as a paged list. Its owner has to reset it. */
export function createInstance<Store extends SimpleStore, Args extends unknown[]>(
  StoreClass: new (...args: Args) => Store,
  ...args: Args
): Store {
  const store = new StoreClass(...args);
  store.factory?.();
  return makeObservable(store, annotationsOf(store) as never, { autoBind: true });
}

/** Creates a singleton store, which is reset at sign-out. */
export function createStore<Store extends SimpleStore, Args extends unknown[]>(
  StoreClass: new (...args: Args) => Store,
  ...args: Args
): Store {
  const store = createInstance(StoreClass, ...args);
  signedInStores.add(store);
  return store;
}

export function resetSignedInStores(): void {
  discardPendingResponses();
  for (const store of signedInStores) {
    try {
      store.reset();
    } catch (failure) {
      // Continues, so that the other stores don't keep data of the former user.
      console.error('A store could not be reset', failure);
    }
  }
}
