import { BaseStore } from './BaseStore';

/** A store, or a function that returns the current one. */
type StoreSource = BaseStore | (() => BaseStore);

type StoreOf<Source> = Source extends () => infer Store ? Store : Source;

type Combined<Sources> = Sources extends readonly [infer First, ...infer Others]
  ? StoreOf<First> & Combined<Others>
  : unknown;

function membersOf(store: object): string[] {
  const names = Object.keys(store);
  for (
    let prototype = Object.getPrototypeOf(store);
    prototype !== BaseStore.prototype;
    prototype = Object.getPrototypeOf(prototype)
  ) {
    names.push(...Object.getOwnPropertyNames(prototype));
  }
  return names.filter((name) => !(name in BaseStore.prototype) && name !== 'factory');
}

/**
 * Combines stores into one object with the members of all of them. Reads, writes and calls are forwarded to
 * the store that has the member, or to the first one if there are several.
 *
 * For a store that is replaced at runtime, pass a function that returns the current one. If this function
 * reads an observable, components re-render when the store is replaced. `reset` and `cancelRequests` skip
 * such stores: their owner manages them.
 */
export function combineStores<const Sources extends readonly StoreSource[]>(
  ...sources: Sources
): Combined<Sources> {
  const ownStores = sources.filter((source) => source instanceof BaseStore);
  class CombinedStore extends BaseStore {
    override reset() {
      for (const store of ownStores) store.reset();
    }
    override cancelRequests() {
      for (const store of ownStores) store.cancelRequests();
    }
  }
  const combined = new CombinedStore();
  for (const source of sources) {
    const store = source instanceof BaseStore ? () => source : source;
    for (const name of membersOf(store())) {
      if (name in combined) continue;
      Object.defineProperty(combined, name, {
        configurable: true,
        enumerable: true,
        get: () => Reflect.get(store(), name),
        set: (value) => Reflect.set(store(), name, value),
      });
    }
  }
  return combined as Combined<Sources>;
}
