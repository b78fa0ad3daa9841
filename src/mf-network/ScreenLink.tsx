import { useHref, useNavigate } from 'react-router';
import { HostLink, type HostLinkProps } from '@/kit/buttons/HostLink';

interface ScreenLinkProps extends Omit<HostLinkProps, 'navigateToUrl' | 'href'> {
  /** Replaces the current history entry. */
  replace?: boolean;
}

/** Link to another screen of the network. The router's own `Link` would enlarge the bundle for guests. */
export function ScreenLink({ replace, ...link }: ScreenLinkProps) {
  const navigate = useNavigate();
  const href = useHref(link.to);
  return <HostLink {...link} href={href} navigateToUrl={(url) => void navigate(url, { replace })} />;
}
