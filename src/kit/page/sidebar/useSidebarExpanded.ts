import { useState } from 'react';
import { pageStorage } from '@/device/pageStorage';

const SIDEBAR_KEY = 'navbar.status';

/** Whether the sidebar shows names. The next page, also one of another micro-frontend, begins as this one ends. */
export function useSidebarExpanded(): [isExpanded: boolean, toggle: () => void] {
  const [isExpanded, setExpanded] = useState(() => (pageStorage.get(SIDEBAR_KEY) ?? 'true') === 'true');
  const toggle = () => {
    pageStorage.set(SIDEBAR_KEY, String(!isExpanded));
    setExpanded(!isExpanded);
  };
  return [isExpanded, toggle];
}
