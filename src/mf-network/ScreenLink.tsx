import { useHref, useNavigate } from 'react-router';
import { HostLink, type HostLinkProps } from '@/kit/buttons/HostLink';

interface ScreenLinkProps extends Omit<HostLinkProps, 'navigateToUrl' | 'href'> {
  /** The way back leads to the page before this one. */
  replace?: boolean;
}

/** A link to another screen of the network. The router's own brings code that every guest would load. */
export function ScreenLink({ replace, ...link }: ScreenLinkProps) {
  const navigate = useNavigate();
  const href = useHref(link.to);
  return <HostLink {...link} href={href} navigateToUrl={(address) => void navigate(address, { replace })} />;
}
