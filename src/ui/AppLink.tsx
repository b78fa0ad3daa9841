import type { ComponentPropsWithoutRef, MouseEvent } from 'react';
import { useHref } from 'react-router';
import { NavigationStore } from '@/shell/NavigationStore';
import './AppLink.css';

interface AppLinkProps extends Omit<ComponentPropsWithoutRef<'a'>, 'href' | 'onClick'> {
  /** A path of the app. */
  to: string;
}

/** A link to another screen of the app. */
export function AppLink({ to, className = '', ...anchor }: AppLinkProps) {
  const href = useHref(to);
  const open = (event: MouseEvent) => {
    // The browser knows what to do with a press that asks for a new tab.
    if (event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return;
    event.preventDefault();
    NavigationStore.stack(to);
  };
  return <a {...anchor} href={href} className={`AppLink ${className}`.trim()} onClick={open} />;
}
