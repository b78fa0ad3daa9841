import type { ReactNode } from 'react';
import { AnimatedBackground } from './AnimatedBackground';
import { Logo } from './Logo';
import './EntrancePage.css';

/** Layout of the log-in and sign-up screens. */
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
