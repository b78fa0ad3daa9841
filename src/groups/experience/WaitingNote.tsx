import type { ReactNode } from 'react';
import { HourglassIcon } from '@/icons/HourglassIcon';
import './WaitingNote.css';

export const WaitingNote = ({ title, children }: { title: string; children: ReactNode }) => (
  <p role="status">
    <HourglassIcon className="WaitingNote--hourglass" />
    <br />
    <b>{title}</b>
    <br />
    {children}
  </p>
);
