import { createContext, type ReactNode } from 'react';
import { reservedHeight } from './reservedHeight';

/** The places in screens that other features may fill. The screen has `<Slot name="group" />` there. */
export type SlotName =
  /** Above the tabs of the home, while it shows the groups of everybody. */
  | 'home'
  /** The same for the groups of the user's contacts. */
  | 'contacts'
  /** Between the bar of a group and what is said of it. `PostStore` has the group. */
  | 'group'
  /** Above the services of which groups can be opened. */
  | 'create'
  /** Above every step to a group's payment. */
  | 'checkout'
  /** In the section that leads to the user's promotions. */
  | 'wallet'
  /** Among the groups that people can discover, and those of a person, as one card after the first six. */
  | 'feed'
  /** Above the groups of one service. `FeedStore` has the service. */
  | 'service';

/** Something that a feature has for a slot. */
export interface SlotContent {
  name: SlotName;
  /** The height that it keeps from the start, so that it shows however late it comes. Only for what is sure to come. */
  height?: () => number | undefined;
  /** It comes late, and finds the room that it needed the last time. */
  remembersHeight?: boolean;
  /** Nothing is loaded for somebody for whom it gives nothing. */
  show: () => ReactNode;
}

/** What features have for the slots of the pages that are open to the user. */
export const SlotContents = createContext<readonly SlotContent[]>([]);

/** The height that something in a slot is sure to need, or has needed the last time. */
export function slotHeightOf(name: SlotName, fillings: readonly SlotContent[]): number | undefined {
  const own = fillings.filter((one) => one.name === name);
  const sure = own.find(({ height: room }) => room?.())?.height?.();
  return sure ?? (own.some(({ remembersHeight }) => remembersHeight) ? reservedHeight.of(name) : undefined);
}
