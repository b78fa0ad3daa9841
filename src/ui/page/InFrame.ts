import { createContext } from 'react';

/** Whether the screen is surrounded by the app's bars. */
export const InFrame = createContext(false);
