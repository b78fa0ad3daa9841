import type { ReactNode } from 'react';
import { HourglassIcon } from '@/icons/HourglassIcon';
import './WaitingNote.css';

/** Stands in place of a button while somebody else has to act. */
export const WaitingNote = ({ title, children }: { title: string; children: ReactNode }) => (
  <p role="status">
    <HourglassIcon className="WaitingNote--hourglass" />
    <br />
    <b>{title}</b>
    <br />
    {children}
  </p>
);
