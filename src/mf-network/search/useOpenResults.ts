import type { PersonHit } from '../data/PersonHit';
import { useOpenInfoPanel } from '../people/infoPanelState';
import { useOpenGroups } from '../useGroupActions';

export function useOpenResults() {
  const openInfoPanel = useOpenInfoPanel();
  return {
    ...useOpenGroups(),
    openPerson: ({ userId, trust, lastSession, avgResponseTime }: PersonHit) =>
      openInfoPanel({ userId, trust, lastAccess: lastSession, avgResponseTime }),
  };
}
