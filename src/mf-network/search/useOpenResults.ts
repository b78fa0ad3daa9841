import type { PersonHit } from '../data/PersonHit';
import { useOpenInfoPanel } from '../people/infoPanelState';
import { useGroupPresses } from '../useGroupPresses';

/** What a press on a result opens. */
export function useOpenResults() {
  const openInfoPanel = useOpenInfoPanel();
  return {
    ...useGroupPresses(),
    openPerson: ({ userId, trust = 0, lastSession, avgResponseTime }: PersonHit) =>
      openInfoPanel({
        userId,
        trust,
        lastAccess: lastSession ?? null,
        avgResponseTime: avgResponseTime ?? null,
      }),
  };
}
