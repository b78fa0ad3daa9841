import type { ReactNode } from 'react';

interface Props {
  appSpecificUserAgents: readonly string[];
  /** Shows the content everywhere else. */
  not?: boolean;
  children: ReactNode;
}

/** Shows its content inside the browsers of certain apps, which name themselves by a part of their user agent. */
export function UserAgentGate({ appSpecificUserAgents, not = false, children }: Props) {
  const isInside = appSpecificUserAgents.some((name) => navigator.userAgent.includes(name));
  return isInside !== not && children;
}
