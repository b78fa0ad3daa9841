import { type ReactNode, useState } from 'react';
import { useLocation } from 'react-router';
import { currentEntry } from '@/device/historyEntries';
import { isWide } from '@/kit/isWide';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { RouterRedirect } from '@/kit/page/RouterRedirect';

interface ByWidthProps {
  /** Where phones have the same, or wide screens. The query of this address goes along. */
  phones?: string;
  wide?: string;
  children: ReactNode;
}

/** The width counts on arrival only: who turns a tablet over a half-filled form goes on with it, after a reload too. */
export function ByWidth({ phones, wide, children }: ByWidthProps) {
  const { search } = useLocation();
  const [elsewhere] = useState(() => (currentEntry().draft ? undefined : isWide() ? wide : phones));
  return elsewhere && isRouteOpen(elsewhere) ? <RouterRedirect to={elsewhere + search} /> : children;
}
