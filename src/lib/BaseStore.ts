import { computed, configure, makeObservable, observable, observableRef } from 'mobx';

configure({ enforceActions: 'observed', computedRequiresReaction: true });

type Annotations = Record<string, typeof observable | typeof observableRef | typeof computed | true>;

/** Stores that go back to their defaults when the user signs out, in the order of their creation. */
const signedInStores = new Set<BaseStore>();

/**
 * The common base of every store: fields that screens observe, a defaults step, and writes by dotted path.
 * A store is made with `createStore` (one for the whole app) or `createInstance` (a store that exists many times).
 */
export class BaseStore {
  /** Fields that are observed by reference: handles, elements, functions, other stores. */
  static readonly byReference: readonly string[] = [];

  /** Assigns every field its default. Runs when the store is made and at every reset. */
  factory?(): void;

  /** Writes one value by the names that lead to it, such as `status.user`. */
  set(path: string, value: unknown): void {
    const names = path.split('.');
    const last = names.pop() as string;
    let record = this as unknown as Record<string, unknown>;
    for (const name of names) {
      const next = record[name];
      if (typeof next !== 'object' || next === null)
        throw new Error(`${this.constructor.name} has no record at "${path}"`);
      record = next as Record<string, unknown>;
    }
    record[last] = value;
  }

  reset(): void {
    this.factory?.();
  }
}

/**
 * Fields become observable, methods actions, getters that begin with "_" cached values; other getters stay plain.
 * `true` lets a method be an action when it is called, yet be tracked when a screen reads through it.
 */
function annotationsOf(store: BaseStore): Annotations {
  const { byReference } = store.constructor as typeof BaseStore;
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
export function createInstance<Store extends BaseStore, Args extends unknown[]>(
  StoreClass: new (...args: Args) => Store,
  ...args: Args
): Store {
  const store = new StoreClass(...args);
  store.factory?.();
  return makeObservable(store, annotationsOf(store) as never, { autoBind: true });
}

/** Makes the one instance of a store. It takes part in every sign-out, so no user sees what the one before left. */
export function createStore<Store extends BaseStore, Args extends unknown[]>(
  StoreClass: new (...args: Args) => Store,
  ...args: Args
): Store {
  const store = createInstance(StoreClass, ...args);
  signedInStores.add(store);
  return store;
}

export function resetSignedInStores(): void {
  for (const store of signedInStores) {
    try {
      store.reset();
    } catch (failure) {
      // The others must not keep what they hold for the next user.
      console.error('A store could not be reset', failure);
    }
  }
}
