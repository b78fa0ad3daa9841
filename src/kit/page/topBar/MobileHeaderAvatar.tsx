import { HostLink, type HostLinkProps } from '@/kit/buttons/HostLink';
import { useUserInfo } from '@/kit/data/userHooks';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { isRouteOpen } from '../openRoutes';

const PAGE = '/account/profile';

/** The user's picture, which leads to the profile. The rest of the bar doesn't wait for it. */
export function MobileHeaderAvatar({ navigateToUrl }: Pick<HostLinkProps, 'navigateToUrl'>) {
  const user = useUserInfo({ suspense: false });
  const classes = { avatar: 'MobileHeader--avatar' };
  if (!user || !isRouteOpen(PAGE))
    return <LazyAvatar src={user?.image ?? undefined} eager classes={classes} />;
  return (
    <HostLink
      to={PAGE}
      navigateToUrl={navigateToUrl}
      className="MobileHeader--profile"
      aria-label={fullNameOf(user)}
    >
      <LazyAvatar src={user.image ?? undefined} eager classes={classes} />
    </HostLink>
  );
}
