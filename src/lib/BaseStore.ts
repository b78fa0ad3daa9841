import { computed, configure, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { discardPendingResponses, latestOnly } from './latestOnly';
import { type ValueAt, valueAt } from './valueAt';

configure({ enforceActions: 'observed', computedRequiresReaction: true });

type Annotations = Record<string, typeof observable | typeof observableRef | typeof computed | true>;

/** Stores that go back to their defaults when the user signs out, in the order of their creation. */
const signedInStores = new Set<SimpleStore>();

/** How a question stands, as the `status` of most stores says it. */
export type LoadStatus = 'PENDING' | 'SUCCESS' | 'ERROR';

/** What came back of a question when it isn't a failure, which may be raised or handed over. */
type Answer<Reply> = Exclude<Reply, Error>;

const asError = (reason: unknown): Error =>
  reason instanceof Error ? reason : new Error('Failed', { cause: reason });

function write(record: object, path: string, value: unknown): void {
  const names = path.split('.');
  const last = names.pop() as string;
  const parent = names.length ? valueAt(record, names.join('.')) : record;
  if (typeof parent !== 'object' || parent === null)
    throw new Error(`${record.constructor.name} has no record at "${path}"`);
  runInAction(() => Reflect.set(parent, last, value));
}

/** A store without writes by path. */
export class SimpleStore {
  /** Fields that are observed by reference: handles, elements, functions, other stores. */
  static readonly byReference: readonly string[] = [];

  #questions = new Map<string, ReturnType<typeof latestOnly>>();

  /** Assigns every field its default. Runs when the store is made and at every reset. */
  factory?(): void;

  reset(): void {
    this.cancelRequests();
    this.factory?.();
  }

  /** Answers that are still on their way come to nothing. What the store holds stays. */
  cancelRequests(): void {
    for (const question of this.#questions.values()) question.cancel();
  }

  /**
   * Asks for something that the store holds:
   *
   *     getCard() {
   *       return this.ask('status', financialClient.get<SavedCard>('/card'), (card) => {
   *         this.card = card;
   *       });
   *     }
   *
   * `name` is the status field that tells how it goes ("status", "status.card"); a question that has none is called
   * after what it asks for ("card"). Of two questions of one name only the newer counts, and none outlasts a reset or a
   * sign-out. A failure leaves the store as it was, unless `fail` says otherwise.
   *
   * Gives whether it worked; undefined when the answer didn't count any more, so that there is nothing to say either.
   */
  protected trackRequest<Reply>(
    name: string,
    question: Promise<Reply>,
    take: (answer: Answer<Reply>) => void,
    fail?: (failure: Error) => void,
  ): Promise<boolean | undefined> {
    const guard = this.#questions.get(name) ?? latestOnly();
    this.#questions.set(name, guard);
    const tell = (status: LoadStatus) => {
      if (/^status(\.|$)/.test(name)) write(this, name, status);
    };
    tell('PENDING');
    return receive(
      question,
      guard.start(),
      (answer) => {
        take(answer);
        tell('SUCCESS');
      },
      (failure) => {
        fail?.(failure);
        tell('ERROR');
      },
    );
  }

  /** Lets an answer that is still on its way come to nothing. */
  protected cancelRequest(name: string): void {
    this.#questions.get(name)?.cancel();
  }

  /**
   * Takes over what a change brought, like `ask`. The service has made the change, so it counts whatever was sent after
   * it, and whether or not its screen is still there; only not for another user.
   */
  protected trackChange<Reply>(
    change: Promise<Reply>,
    take: (answer: Answer<Reply>) => void,
    fail?: (failure: Error) => void,
  ): Promise<boolean | undefined> {
    return receive(change, latestOnly().start(), take, fail);
  }
}

async function receive<Reply>(
  question: Promise<Reply>,
  isCurrent: () => boolean,
  take: (answer: Answer<Reply>) => void,
  fail?: (failure: Error) => void,
): Promise<boolean | undefined> {
  const reply: unknown = await question.catch(asError);
  if (!isCurrent()) return undefined;
  return runInAction(() => {
    try {
      if (reply instanceof Error) throw reply;
      take(reply as Answer<Reply>);
      return true;
    } catch (failure) {
      // Outside input: an answer that can't be read is as good as none.
      if (failure !== reply) console.error('An answer could not be read', failure);
      fail?.(asError(failure));
      return false;
    }
  });
}

/**
 * The common base of the stores: fields that screens observe, a defaults step, questions to the services.
 * A store is made with `createStore` (one for the whole app) or `createInstance` (a store that exists many times).
 */
export class BaseStore extends SimpleStore {
  /**
   * Writes a field of the store from outside, such as `UserStore.set('user.verified', true)`, or the one that a form field
   * is bound to. A store writes its own fields as they are: `this.user.verified = true`.
   */
  set<const Path extends string>(path: Path, value: ValueAt<this, Path>): void {
    write(this, path, value);
  }
}

/**
 * Fields become observable, methods actions, getters that begin with "_" cached values; other getters stay plain.
 * `true` lets a method be an action when it is called, yet be tracked when a screen reads through it.
 */
function annotationsOf(store: SimpleStore): Annotations {
  const { byReference } = store.constructor as typeof SimpleStore;
  const annotations: Annotations = {};
  for (const field of Object.keys(store)) {
    annotations[field] = byReference.includes(field) ? observableRef : observable;
  }
  for (
    let level = Object.getPrototypeOf(store);
    level !== Object.prototype;
    level = Object.getPrototypeOf(level)
  ) {
    for (const [name, member] of Object.entries(Object.getOwnPropertyDescriptors(level))) {
      if (name === 'constructor' || name in annotations) continue;
      if (typeof member.value === 'function') annotations[name] = true;
      else if (member.get && name.startsWith('_')) annotations[name] = computed;
    }
  }
  return annotations;
}

/** Makes a store of which the app holds several, such as a paged list. Its owner resets it. */
export function createInstance<Store extends SimpleStore, Args extends unknown[]>(
  StoreClass: new (...args: Args) => Store,
  ...args: Args
): Store {
  const store = new StoreClass(...args);
  store.factory?.();
  return makeObservable(store, annotationsOf(store) as never, { autoBind: true });
}

/** Makes the one instance of a store. It takes part in every sign-out, so no user sees what the one before left. */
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
      // The others must not keep what they hold for the next user.
      console.error('A store could not be reset', failure);
    }
  }
}
