import type { ReactNode } from 'react';
import { HeaderBand } from '@/kit/page/HeaderBand';
import { BackButton } from '@/kit/page/topBar/BackButton';
import { useGoBack } from '@/kit/page/useGoBack';
import './GroupBar.css';

interface GroupBarProps {
  /** Where the way back leads for who has come by a link. */
  above?: string;
  children: ReactNode;
}

/** The top bar of a group's pages on phones: the way back, what the page is about, and its buttons. */
export const GroupBar = ({ above, children }: GroupBarProps) => (
  <HeaderBand className="GroupBar">
    <BackButton onBack={useGoBack(above)} />
    {children}
  </HeaderBand>
);
