import { BaseStore } from './BaseStore';

type Joined<Parts> = Parts extends readonly [infer First, ...infer Others] ? First & Joined<Others> : unknown;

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
 */
export function joinStores<const Parts extends readonly BaseStore[]>(...parts: Parts): Joined<Parts> {
  class Face extends BaseStore {
    override reset() {
      for (const part of parts) part.reset();
    }
  }
  const face = new Face();
  for (const part of parts) {
    for (const name of membersOf(part)) {
      if (name in face) continue;
      Object.defineProperty(face, name, {
        configurable: true,
        enumerable: true,
        get: () => Reflect.get(part, name),
        set: (value) => Reflect.set(part, name, value),
      });
    }
  }
  return face as Joined<Parts>;
}
