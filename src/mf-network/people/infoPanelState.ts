import { useLocationState, useSetLocationState } from '@/kit/hooks/useLocationState';

/** Who runs a group, as far as its card knows. */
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

/** Kept with the page: whoever comes back to it finds the panel as it was. */
export const useInfoPanelState = () => useLocationState(KEY, CLOSED);

/** Tells more of who runs a group. */
export function useOpenInfoPanel(): (data: PanelData) => void {
  const setState = useSetLocationState(KEY, CLOSED);
  return (data) => setState({ open: true, data });
}
