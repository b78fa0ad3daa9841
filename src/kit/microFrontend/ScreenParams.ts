import { createContext, useContext } from 'react';
import type { Params } from 'react-router';

export const ScreenParams = createContext<Params>({});

/** What the address of a screen says: `{ id: '7' }` at "/profile/7" where the row's path is "/profile/:id". */
export const useScreenParams = (): Params => useContext(ScreenParams);
