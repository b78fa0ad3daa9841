import { createContext, useContext } from 'react';
import type { Params } from 'react-router';

export const ScreenParams = createContext<Params>({});

/** Route parameters of a screen, e.g. `{ id: '7' }` at "/profile/7" for the path "/profile/:id". */
export const useScreenParams = (): Params => useContext(ScreenParams);
