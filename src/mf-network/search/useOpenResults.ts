import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { address } from '@/lib/address';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import type { PersonHit } from '../data/PersonHit';
import { useOpenInfoPanel } from '../people/infoPanelState';

/** What a press on a result opens. */
export interface OpenResults {
  openGroup: (group: SharingPostHit) => void;
  /** Tells of who runs a group. */
  openAdmin: (group: SharingPostHit) => void;
  openPerson: (person: PersonHit) => void;
}

export function useOpenResults(): OpenResults {
  const navigateToUrl = useNavigateToUrl();
  const openInfoPanel = useOpenInfoPanel();
  return {
    openGroup: ({ sharingPostId }) => navigateToUrl(address`/post/${sharingPostId}`),
    openAdmin: ({ sharingPostId, admin }) =>
      openInfoPanel({
        userId: admin.userId,
        sharingPostId,
        trust: admin.trust ?? 0,
        lastAccess: admin.lastSession,
        avgResponseTime: admin.adminAvgTime,
      }),
    openPerson: ({ userId, trust = 0, lastSession, avgResponseTime }) =>
      openInfoPanel({ userId, trust, lastAccess: lastSession, avgResponseTime }),
  };
}
