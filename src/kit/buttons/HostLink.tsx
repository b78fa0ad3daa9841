import type { ComponentPropsWithoutRef, MouseEvent } from 'react';

export interface HostLinkProps extends Omit<ComponentPropsWithoutRef<'a'>, 'onClick'> {
  /** An address of the host. */
  to: string;
  navigateToUrl: (address: string) => void;
  /** What the browser is told, where the app doesn't lie at the root of its site. */
  href?: string;
}

/** A link to a page of the host, which opens it without loading the app anew. */
export function HostLink({ to, navigateToUrl, href = to, ...anchor }: HostLinkProps) {
  const open = (event: MouseEvent) => {
    // The browser knows what to do with a link, or a press, that asks for a new tab.
    if (anchor.target || event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return;
    event.preventDefault();
    navigateToUrl(to);
  };
  return <a {...anchor} href={href} onClick={open} />;
}
