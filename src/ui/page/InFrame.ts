import { createContext } from 'react';

/** Whether the app's bars stand around the screen. */
export const InFrame = createContext(false);
