import { createContext, type ReactNode } from 'react';
import { reservedHeight } from './reservedHeight';

/** Extension points of pages that other features may fill. The page renders e.g. `<Slot name="group" />`. */
export type SlotName =
  /**
   * Offers on the home page, on the tab of all groups. Above the tabs if their height is known, otherwise in
   * the list.
   */
  | 'home'
  /** Offers on the home page, on the tab of the contacts' groups. Same position as `home`. */
  | 'contacts'
  /** Between a group's top bar and its description. `PostStore` has the group. */
  | 'group'
  /** Above the services for which the user can create a group. */
  | 'create'
  /** Above each step of a group's checkout. */
  | 'checkout'
  /** In the section that links to the user's promotions. */
  | 'wallet'
  /** Card among the groups of the home page, of a service or of a user's profile. */
  | 'feed'
  /** Above the groups of a service. `FeedStore` has the service. */
  | 'service';

/** Content that a feature adds to a slot. */
export interface SlotContent {
  name: SlotName;
  /** Height to reserve from the start. Only for content that will certainly appear. */
  height?: () => number | undefined;
  /** For content that loads late: reserves the height that it had on the last visit. */
  remembersHeight?: boolean;
  /** For users without this content, return nothing and load nothing. */
  show: () => ReactNode;
}

/** Slot content of the features that the user can currently use. */
export const SlotContents = createContext<readonly SlotContent[]>([]);

/** Height to reserve in a slot: the one that its content declares, or that of the last visit. */
export function slotHeightOf(name: SlotName, contents: readonly SlotContent[]): number | undefined {
  const slotContents = contents.filter((one) => one.name === name);
  const declaredHeight = slotContents.find(({ height }) => height?.())?.height?.();
  return (
    declaredHeight ??
    (slotContents.some(({ remembersHeight }) => remembersHeight) ? reservedHeight.of(name) : undefined)
  );
}
