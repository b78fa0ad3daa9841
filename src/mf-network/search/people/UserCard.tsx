import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { HostLink } from '@/kit/buttons/HostLink';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { addUserTexts } from '@/kit/friends/friendsTexts';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { Trans } from '@/lib/translation/Trans';
import { urlPath } from '@/lib/urls';
import type { PersonHit } from '../../data/PersonHit';
import { useSearchTexts } from '../useSearchTexts';
import './UserCard.css';

interface UserCardProps {
  user: PersonHit;
  onAvatarClick: (user: PersonHit) => void;
  /** Sends a contact request. */
  onAddIconClick: (user: PersonHit) => void;
}

export function UserCard({ user, onAvatarClick, onAddIconClick }: UserCardProps) {
  const { t } = useSearchTexts();
  const { t: relationText } = useNamespacedTranslation('AddUserModal', addUserTexts);
  const navigateToUrl = useNavigateToUrl();
  const { userId, fullname, imagePath, trust, relation } = user;
  const profilePath = urlPath`/profile/${userId}`;
  return (
    <article className="UserCard">
      <div className="UserCard--person">
        <UserAvatar
          fullName={fullname}
          profileUrl={profilePath}
          profilePictureUrl={imagePath}
          trust={trust}
          size={48}
          onClick={() => onAvatarClick(user)}
        />
        <div className="UserCard--names">
          <h3>
            <HostLink to={profilePath} navigateToUrl={navigateToUrl}>
              {fullname}
            </HostLink>
          </h3>
          {relation && <p>{t('UserCard.relation', { relation: relationText(relation) })}</p>}
        </div>
        {!relation && (
          <MvIconButton
            variant="contained"
            color="primary"
            size="large"
            aria-label={t('UserCard.add')}
            onClick={() => onAddIconClick(user)}
          >
            <PersonAddIcon />
          </MvIconButton>
        )}
      </div>
      <Groups {...user} />
    </article>
  );
}

function Groups({ userId, groupsInfo }: Pick<PersonHit, 'userId' | 'groupsInfo'>) {
  const { t } = useSearchTexts();
  const navigateToUrl = useNavigateToUrl();
  const groups = Object.entries(groupsInfo ?? {});
  if (groups.length === 0) return <p className="UserCard--groups">{t('UserCard.noGroup')}</p>;
  const allGroupsLink = <HostLink to={urlPath`/profile/${userId}/posts`} navigateToUrl={navigateToUrl} />;
  return (
    <p className="UserCard--groups">
      <Trans
        i18nKey={groups.length === 1 ? 'UserCard.singularGroup' : 'UserCard.pluralGroup'}
        values={{ activeGroups: groups.length }}
        components={{ 1: allGroupsLink }}
      />
      {groups.map(([id, title]) => (
        <span key={id}>
          <HostLink to={urlPath`/post/${id}`} navigateToUrl={navigateToUrl}>
            {title}
          </HostLink>{' '}
        </span>
      ))}
    </p>
  );
}
