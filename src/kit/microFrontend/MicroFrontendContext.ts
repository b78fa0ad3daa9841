import { createContext, type ReactNode, useContext } from 'react';
import type { HostProps } from './contract';

/** Props from the host for all screens of a micro-frontend, and a function to show an error. */
export interface MicroFrontendValues extends Omit<HostProps, 'isCurrent'> {
  error: ReactNode;
  setError: (error: ReactNode) => void;
  /** Preloads the code of the screen at a path inside the micro-frontend, so that it can open immediately. */
  preloadScreen: (path: string) => Promise<unknown>;
}

export const MicroFrontendContext = createContext<MicroFrontendValues | undefined>(undefined);

export function useMicroFrontend(): MicroFrontendValues {
  const values = useContext(MicroFrontendContext);
  if (!values) throw new Error('Rendered outside of a micro-frontend');
  return values;
}

/** Returns a function that navigates to any page of the app, including those of the host. */
export const useNavigateToUrl = (): HostProps['navigateToUrl'] => useMicroFrontend().navigateToUrl;
