import type { ComponentPropsWithoutRef, MouseEvent } from 'react';

export interface HostLinkProps extends Omit<ComponentPropsWithoutRef<'a'>, 'onClick'> {
  /** Path for the router of the main app. */
  to: string;
  navigateToUrl: (url: string) => void;
  /** Full path, if the app isn't served from the root of its domain. */
  href?: string;
}

/** Link to a page of the main app that navigates without a reload. */
export function HostLink({ to, navigateToUrl, href = to, ...anchor }: HostLinkProps) {
  const open = (event: MouseEvent) => {
    // Links with a target and clicks with a modifier key open a new tab or window.
    if (anchor.target || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return;
    event.preventDefault();
    navigateToUrl(to);
  };
  return <a {...anchor} href={href} onClick={open} />;
}
