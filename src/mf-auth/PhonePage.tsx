import type { ComponentPropsWithRef } from 'react';
import './PhonePage.css';

/** A page that only phones have: one column, as high as the screen. */
export const PhonePage = (main: ComponentPropsWithRef<'main'>) => <main {...main} className="PhonePage" />;
