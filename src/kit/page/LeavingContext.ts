import { createContext } from 'react';

/** Whether the page around is only still on screen: another one has been asked for, and is on its way. */
export const LeavingContext = createContext(false);
