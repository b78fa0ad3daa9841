import type { ReactNode } from 'react';

interface Props {
  appSpecificUserAgents: readonly string[];
  not?: boolean;
  children: ReactNode;
}

/**
 * Renders its children only in browsers whose user agent contains one of the strings. With `not`, only in all
 * others.
 */
export function UserAgentGate({ appSpecificUserAgents, not = false, children }: Props) {
  const isInOtherApp = appSpecificUserAgents.some((name) => navigator.userAgent.includes(name));
  return isInOtherApp !== not && children;
}
