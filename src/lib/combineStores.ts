import { BaseStore } from './BaseStore';

/** A store, or a function that returns the current one. */
type Part = BaseStore | (() => BaseStore);

type StoreOf<One> = One extends () => infer Store ? Store : One;

type Combined<Parts> = Parts extends readonly [infer First, ...infer Others]
  ? StoreOf<First> & Combined<Others>
  : unknown;

function membersOf(store: object): string[] {
  const names = Object.keys(store);
  for (
    let level = Object.getPrototypeOf(store);
    level !== BaseStore.prototype;
    level = Object.getPrototypeOf(level)
  ) {
    names.push(...Object.getOwnPropertyNames(level));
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
export function combineStores<const Parts extends readonly Part[]>(...parts: Parts): Combined<Parts> {
  const ownParts = parts.filter((part) => part instanceof BaseStore);
  class CombinedStore extends BaseStore {
    override reset() {
      for (const part of ownParts) part.reset();
    }
    override cancelRequests() {
      for (const part of ownParts) part.cancelRequests();
    }
  }
  const combined = new CombinedStore();
  for (const part of parts) {
    const store = part instanceof BaseStore ? () => part : part;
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
  return combined as Combined<Parts>;
}
