import type { ReactNode } from 'react';

interface Props {
  appSpecificUserAgents: readonly string[];
  not?: boolean;
  children: ReactNode;
}

/** Renders its children in the in-app browsers whose user agent contains one of the given strings. */
export function UserAgentGate({ appSpecificUserAgents, not = false, children }: Props) {
  const isInOtherApp = appSpecificUserAgents.some((name) => navigator.userAgent.includes(name));
  return isInOtherApp !== not && children;
}
