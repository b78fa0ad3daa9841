import { useState } from 'react';
import { pageStorage } from '@/device/pageStorage';

const SIDEBAR_KEY = 'navbar.status';

/** Whether the sidebar shows labels. Stored in the browser, also for the pages of other micro-frontends. */
export function useSidebarExpanded(): [isExpanded: boolean, toggle: () => void] {
  const [isExpanded, setExpanded] = useState(() => (pageStorage.get(SIDEBAR_KEY) ?? 'true') === 'true');
  const toggle = () => {
    pageStorage.set(SIDEBAR_KEY, String(!isExpanded));
    setExpanded(!isExpanded);
  };
  return [isExpanded, toggle];
}
