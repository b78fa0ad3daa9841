import type { ReactNode } from 'react';
import { logoImage } from '@/icons/logoImage';
import { AnimatedBackground } from './AnimatedBackground';
import './EntrancePage.css';

/** The frame of the screens on which people get in: a column, and beside it what the app is about. */
export function EntrancePage({ children }: { children: ReactNode }) {
  return (
    <div className="EntrancePage">
      <main className="EntrancePage--column">
        <img className="EntrancePage--logo" src={logoImage} width={48} height={48} alt="Mivelo" />
        {children}
      </main>
      <AnimatedBackground />
    </div>
  );
}
