import type { ReactNode } from 'react';
import { TrustIcon } from '@/icons/TrustIcon';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { PercentText } from '@/ui/text/PercentText';
import type { Profile } from './ProfileViewStore';
import './ProfileHeader.css';

interface ProfileHeaderProps {
  profile: Profile;
  /** Replaces the name, the town and the trust level. */
  customBody?: ReactNode;
}

export function ProfileHeader({ profile, customBody }: ProfileHeaderProps) {
  const { id, image, city, trust } = profile;
  const fullName = fullNameOf(profile);
  const isWide = useIsWide();
  return (
    <section className="ProfileHeader">
      <ProfileAvatar id={id} image={image} size={isWide ? 150 : 80} aria-label={fullName} />
      <div className="ProfileHeader--body">
        {customBody ?? (
          <>
            <h2>{fullName}</h2>
            {city && <p className="ProfileHeader--city">{city}</p>}
            {typeof trust === 'number' && (
              <p className="ProfileHeader--trust">
                <TrustIcon />
                <PercentText id="Profile.headerTrust" inject={Math.max(trust, 0)} />
              </p>
            )}
          </>
        )}
      </div>
    </section>
  );
}
