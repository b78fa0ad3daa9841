import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { CloseIcon } from '@/icons/CloseIcon';
import { Text } from '@/ui/text/Text';
import type { Profile } from './ProfileViewStore';

interface RowProps {
  what: 'Email' | 'Phone' | 'Facebook' | 'Google';
  /** Undefined while unknown. */
  isVerified: boolean | undefined;
}

const Row = observer(function Row({ what, isVerified }: RowProps) {
  return (
    <li data-holds={isVerified}>
      <Text id={`Profile.header${what}`} />
      {isVerified && <CheckmarkIcon aria-label={translate('Profile.yes')} />}
      {isVerified === false && <CloseIcon aria-label={translate('Profile.no')} />}
    </li>
  );
});

export const ProfileVerifiedInfo = ({ profile }: { profile: Profile }) => (
  <section className="ProfileVerifiedInfo">
    <h3>
      <Text id="Profile.headerInfo" />
    </h3>
    <ul>
      <Row what="Email" isVerified />
      <Row what="Phone" isVerified={profile.phoneVerified} />
    </ul>
    {!profile.profileHidden && (
      <>
        <h3>
          <Text id="Profile.headerLinked" />
        </h3>
        <ul>
          <Row what="Facebook" isVerified={Boolean(profile.facebook)} />
          <Row what="Google" isVerified={Boolean(profile.google)} />
        </ul>
      </>
    )}
  </section>
);
