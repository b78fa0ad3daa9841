import type { ComponentPropsWithRef } from 'react';
import './PhonePage.css';

/** Full-height, single-column page that is only used on phones. */
export const PhonePage = (main: ComponentPropsWithRef<'main'>) => <main {...main} className="PhonePage" />;
