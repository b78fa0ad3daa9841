import { createContext, useContext } from 'react';
import { hasPlace } from '@/kit/page/places';

export const OpenPlaces = createContext(hasPlace);

/** Whether an address is open to the user as things stand: who must withdraw first, or lives in a closed market, has fewer. */
export const useIsPlaceOpen = (): ((address: string) => boolean) => useContext(OpenPlaces);
