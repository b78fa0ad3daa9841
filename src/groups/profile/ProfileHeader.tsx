import type { ReactNode } from 'react';
import { TrustIcon } from '@/icons/TrustIcon';
import { ProfileAvatar } from '@/ui/people/ProfileAvatar';
import { PercentText } from '@/ui/text/PercentText';
import type { Profile } from './ProfileViewStore';
import './ProfileHeader.css';

interface ProfileHeaderProps {
  profile: Profile;
  /** In place of the name, the town and how far the person is trusted. */
  customBody?: ReactNode;
}

/** Who somebody is. */
export function ProfileHeader({ profile, customBody }: ProfileHeaderProps) {
  const { id, name, surname, image, city, trust } = profile;
  return (
    <section className="ProfileHeader">
      <ProfileAvatar id={id} image={image} size={88} aria-label={`${name} ${surname}`} />
      <div className="ProfileHeader--body">
        {customBody ?? (
          <>
            <h2>{`${name} ${surname}`}</h2>
            {city && <p>{city}</p>}
            <p className="ProfileHeader--trust">
              <TrustIcon />
              <PercentText id="Profile.headerTrust" inject={Math.max(trust ?? 0, 0)} />
            </p>
          </>
        )}
      </div>
    </section>
  );
}
