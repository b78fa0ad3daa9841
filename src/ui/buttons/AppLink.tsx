/*
 * Gives `HostLink` both a resolved `href`, which makes it a real link, and a handler that stacks
 * the path in `NavigationStore`.
 */
import { useHref } from 'react-router';
import { HostLink, type HostLinkProps } from '@/kit/buttons/HostLink';
import { classNames } from '@/kit/classNames';
import { NavigationStore } from '@/stores/NavigationStore';
import './AppLink.css';

interface AppLinkProps extends Omit<HostLinkProps, 'navigateToUrl' | 'href'> {
  /** Called before the navigation. */
  onPress?: () => void;
}

export function AppLink({ to, className, onPress, ...anchor }: AppLinkProps) {
  // `onPress` isn't awaited, and if it throws, the path isn't stacked.
  const open = (path: string) => {
    onPress?.();
    NavigationStore.stack(path);
  };
  return (
    <HostLink
      {...anchor}
      to={to}
      href={useHref(to)}
      navigateToUrl={open}
      className={classNames('AppLink', className)}
    />
  );
}
