import { BaseStore } from './BaseStore';

/** A store, or how to get the one that holds at the moment. */
type Part = BaseStore | (() => BaseStore);

type StoreOf<One> = One extends () => infer Store ? Store : One;

type Joined<Parts> = Parts extends readonly [infer First, ...infer Others]
  ? StoreOf<First> & Joined<Others>
  : unknown;

/** The names of a store's own members, not those that every store has. */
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
 * One face for stores that stand side by side: whoever knows the face reads, calls and writes every member of every part.
 * The parts know nothing of it. Where two have a member of the same name, the face shows the first.
 *
 * A part that is given as a function may be another store each time, of the same kind. Screens follow when that function
 * reads something observable, and a reset of the face leaves it alone: whoever makes such stores decides when one is over.
 */
export function combineStores<const Parts extends readonly Part[]>(...parts: Parts): Joined<Parts> {
  const lasting = parts.filter((part) => part instanceof BaseStore);
  class Face extends BaseStore {
    override reset() {
      for (const part of lasting) part.reset();
    }
    override cancelRequests() {
      for (const part of lasting) part.cancelRequests();
    }
  }
  const face = new Face();
  for (const part of parts) {
    const store = part instanceof BaseStore ? () => part : part;
    for (const name of membersOf(store())) {
      if (name in face) continue;
      Object.defineProperty(face, name, {
        configurable: true,
        enumerable: true,
        get: () => Reflect.get(store(), name),
        set: (value) => Reflect.set(store(), name, value),
      });
    }
  }
  return face as Joined<Parts>;
}
