import { createContext, useContext } from 'react';
import { isRouteOpen } from '@/kit/page/openRoutes';

export const OpenRoutesContext = createContext(isRouteOpen);

/** Whether an address is open to the user as things stand: who must withdraw first, or lives in a closed market, has fewer. */
export const useIsRouteOpen = (): ((address: string) => boolean) => useContext(OpenRoutesContext);
