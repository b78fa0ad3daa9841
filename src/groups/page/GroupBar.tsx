import type { ReactNode } from 'react';
import { HeaderBand } from '@/kit/page/HeaderBand';
import { BackButton } from '@/kit/page/topBar/BackButton';
import { useGoBack } from '@/kit/page/useGoBack';
import './GroupBar.css';

interface GroupBarProps {
  /** Target of the back button if the page was opened from a link. */
  above?: string;
  children: ReactNode;
}

/** Top bar of a group's pages on phones. */
export const GroupBar = ({ above, children }: GroupBarProps) => (
  <HeaderBand className="GroupBar">
    <BackButton onBack={useGoBack(above)} />
    {children}
  </HeaderBand>
);
