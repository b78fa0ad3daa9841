import { keptRoom } from './keptRoom';

/**
 * The places in screens that other features may fill, each with what its screen says to whoever fills it. The screen, of
 * the app or of a micro-frontend, has `<Slot name="group" />` there, or `<Slot name="profile" userId={id} />`.
 */
export interface Slots {
  /** Above the tabs of the home, while it shows the groups of everybody. */
  home: object;
  /** The same for the groups of the user's contacts. */
  contacts: object;
  /** Between the bar of a group and what is said of it. `PostStore` has the group. */
  group: object;
  /** Above the services of which groups can be opened. */
  create: object;
  /** Above every step to a group's payment. */
  checkout: object;
  /** In the section that leads to the user's promotions. */
  wallet: object;
  /** Among the groups that people can discover, as one card after the first six. */
  feed: object;
  /** Above the groups of one service. */
  service: { tag: string };
  /** Among the groups of a person, as one card after the first six. */
  profile: { userId: number };
}

export type SlotName = keyof Slots;

/** One that is on screen. */
export interface OpenSlot {
  id: string;
  name: SlotName;
  values: object;
  element: HTMLElement;
  /** What comes much later waits until nothing moves by it. */
  openedAt: number;
}

/** Something that a feature has for a slot. */
interface SlotFilling {
  name: SlotName;
  /** The height to keep from the start, when it is sure to come. */
  room?: () => number | undefined;
  /** It comes late, and finds the room that it needed the last time. */
  keepsRoom?: boolean;
}

let fillings: readonly SlotFilling[] = [];
let open: readonly OpenSlot[] = [];
const listeners = new Set<() => void>();

function change(slots: readonly OpenSlot[]) {
  open = slots;
  for (const tell of listeners) tell();
}

/** The app tells once what its features have for slots. */
export function setSlotFillings(all: readonly SlotFilling[]): void {
  fillings = all;
}

export const isSlotFilled = (name: SlotName): boolean => fillings.some((one) => one.name === name);

/** The height of what is sure to come. */
export function roomOf(name: SlotName): number | undefined {
  const own = fillings.filter((one) => one.name === name);
  const sure = own.find(({ room }) => room?.())?.room?.();
  return sure ?? (own.some(({ keepsRoom }) => keepsRoom) ? keptRoom.of(name) : undefined);
}

/** The answer closes it. */
export function openSlot(slot: OpenSlot): () => void {
  change([...open, slot]);
  return () => change(open.filter((other) => other !== slot));
}

/** For React's `useSyncExternalStore`. */
export const openSlots = {
  read: () => open,
  follow(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
