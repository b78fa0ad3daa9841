/*
 * Shows the user's picture in the phone bar, as a link where possible.
 */
import { HostLink, type HostLinkProps } from '@/kit/buttons/HostLink';
import { useUserInfo } from '@/kit/data/userHooks';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { isRouteOpen } from '../openRoutes';

const PROFILE_PATH = '/account/profile';

/** Picture of the user with a link to the profile. Loads without suspending the rest of the bar. */
export function MobileHeaderAvatar({ navigateToUrl }: Pick<HostLinkProps, 'navigateToUrl'>) {
  const user = useUserInfo({ suspense: false });
  const classes = { avatar: 'MobileHeader--avatar' };
  // Covers two cases: while there is no user yet, the avatar gets no image, and without a profile
  // page it shows the picture but no link. `?? undefined` turns a null image into a missing one.
  if (!user || !isRouteOpen(PROFILE_PATH))
    return <LazyAvatar src={user?.image ?? undefined} eager classes={classes} />;
  return (
    <HostLink
      to={PROFILE_PATH}
      navigateToUrl={navigateToUrl}
      className="MobileHeader--profile"
      aria-label={fullNameOf(user)}
    >
      <LazyAvatar src={user.image ?? undefined} eager classes={classes} />
    </HostLink>
  );
}
