import { createContext, type ReactNode, useContext } from 'react';
import type { HostProps } from './contract';

/** What the screens of a micro-frontend know of their host, and their way to say what went wrong. */
export interface MicroFrontendValues extends Omit<HostProps, 'isThere'> {
  error: ReactNode;
  setError: (error: ReactNode) => void;
  /** Brings the code of the screen at an address of the micro-frontend's own, so that it can stand there at once. */
  preloadScreen: (path: string) => Promise<unknown>;
}

export const MicroFrontendContext = createContext<MicroFrontendValues | undefined>(undefined);

export function useMicroFrontend(): MicroFrontendValues {
  const values = useContext(MicroFrontendContext);
  if (!values) throw new Error('This screen stands outside of a micro-frontend');
  return values;
}

/** The way to every other page of the app. */
export const useNavigateToUrl = (): HostProps['navigateToUrl'] => useMicroFrontend().navigateToUrl;
