import { createContext, useContext } from 'react';
import { isRouteOpen } from '@/kit/page/openRoutes';

export const OpenRoutesContext = createContext(isRouteOpen);

/**
 * Returns a function that checks whether a route is open to the user. Users in a closed market, for example,
 * have fewer routes.
 */
export const useIsRouteOpen = (): ((path: string) => boolean) => useContext(OpenRoutesContext);
