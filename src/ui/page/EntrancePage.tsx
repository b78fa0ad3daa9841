import type { ReactNode } from 'react';
import { AnimatedBackground } from './AnimatedBackground';
import { Logo } from './Logo';
import './EntrancePage.css';

/** The frame of the screens on which people get in: a column, and beside it what the app is about. */
export function EntrancePage({ children }: { children: ReactNode }) {
  return (
    <div className="EntrancePage">
      <main className="EntrancePage--column">
        <Logo classes={{ root: 'EntrancePage--logo' }} />
        {children}
      </main>
      <AnimatedBackground />
    </div>
  );
}
