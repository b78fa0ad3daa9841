import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { logoImage } from '@/icons/logoImage';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { pictureOf } from '../people/pictureOf';
import './UserPicture.css';

export interface UserPictureProps {
  id?: number | string;
  image?: string | null;
  /** Shows a status dot: green for online, grey for away. */
  online?: boolean;
  /** Marks a person who uses the app. */
  showMvIcon?: boolean;
  /** Called on click, after the navigation to the profile. */
  callback?: () => unknown;
}

const classes = { avatar: 'UserPicture--photo' };

/** Picture at the start of a `UserRow`. Links to the profile, except for the current user. */
export const UserPicture = observer(function UserPicture({
  id,
  image,
  online,
  showMvIcon = false,
  callback,
  name,
}: UserPictureProps & { name: string }) {
  const profilePath = urlPath`/profile/${id ?? ''}`;
  const hasProfile = typeof id === 'number' && id !== UserStore.user.id && isRouteOpen(profilePath);

  const press = () => {
    if (hasProfile) NavigationStore.stack(profilePath, undefined, true);
    callback?.();
  };

  const picture = (
    <>
      <LazyAvatar src={pictureOf(id, image)} alt={name} classes={classes} />
      {online !== undefined && <span className="UserPicture--dot" data-online={online} />}
      {showMvIcon && <img className="UserPicture--mark" src={logoImage} alt="" />}
    </>
  );
  return hasProfile || callback ? (
    <button
      type="button"
      className="UserPicture"
      aria-label={translate('UserRow.profile', { name })}
      onClick={press}
    >
      {picture}
    </button>
  ) : (
    <span className="UserPicture" aria-hidden="true">
      {picture}
    </span>
  );
});
