import { useLocationState, useSetLocationState } from '@/kit/hooks/useLocationState';

/** Data of a group's admin, as far as contained in the group's card. */
export interface PanelData {
  userId: number;
  sharingPostId?: number;
  /** From 0 to 100. */
  trust?: number | undefined;
  lastAccess?: string | undefined;
  /** In minutes. */
  avgResponseTime?: number | undefined;
}

interface PanelState {
  open: boolean;
  data?: PanelData;
}

const KEY = 'InfoPanel';
const CLOSED: PanelState = { open: false };

/** Stored in the history entry, so that the panel is restored by back navigation. */
export const useInfoPanelState = () => useLocationState(KEY, CLOSED);

export function useOpenInfoPanel(): (data: PanelData) => void {
  const setState = useSetLocationState(KEY, CLOSED);
  return (data) => setState({ open: true, data });
}
