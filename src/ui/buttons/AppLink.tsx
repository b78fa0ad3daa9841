import { useHref } from 'react-router';
import { HostLink, type HostLinkProps } from '@/kit/buttons/HostLink';
import { classNames } from '@/kit/classNames';
import { NavigationStore } from '@/stores/NavigationStore';
import './AppLink.css';

/** A link to another screen of the app. */
export function AppLink({ to, className, ...anchor }: Omit<HostLinkProps, 'navigateToUrl' | 'href'>) {
  return (
    <HostLink
      {...anchor}
      to={to}
      href={useHref(to)}
      navigateToUrl={NavigationStore.stack}
      className={classNames('AppLink', className)}
    />
  );
}
