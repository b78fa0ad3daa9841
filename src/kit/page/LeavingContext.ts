import { createContext } from 'react';

/** True while the page stays visible only because the next page is still loading. */
export const LeavingContext = createContext(false);
