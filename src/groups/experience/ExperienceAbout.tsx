import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { DesktopDeviceIcon } from '@/icons/DesktopDeviceIcon';
import { GlobeIcon } from '@/icons/GlobeIcon';
import { PeopleIcon } from '@/icons/PeopleIcon';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { urlPath } from '@/lib/urls';
import { NavigationStore } from '@/stores/NavigationStore';
import { PostStore } from '../PostStore';
import './ExperienceAbout.css';

/** Hosts are selected by Mivelo, so all are shown as verified with full trust. */
const ExperienceHostRow = observer(function ExperienceHostRow() {
  const { id, image } = PostStore.adminDetails;
  const fullName = fullNameOf(PostStore.adminDetails);
  const profilePath = urlPath`/profile/${id ?? ''}`;
  const hasProfileLink = isRouteOpen(profilePath) && !PostStore.isUserOwned;
  return (
    <div className="ExperienceAbout--host">
      <h2>Esperienza online tenuta da {fullName}</h2>
      <UserAvatar
        fullName={fullName}
        profilePictureUrl={image}
        size={72}
        trust={100}
        verified
        {...(hasProfileLink && {
          profileUrl: profilePath,
          onClick: () => NavigationStore.stack(profilePath),
        })}
      />
    </div>
  );
});

const Feature = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <li>
    {icon}
    <span>{children}</span>
  </li>
);

const ExperienceFeatures = observer(function ExperienceFeatures() {
  const { isClosed } = PostStore;
  const { freeSlots } = PostStore.post;
  return (
    <ul className="ExperienceAbout--features">
      {!isClosed && freeSlots !== undefined && (
        <Feature icon={<PeopleIcon />}>
          {freeSlots === 1 ? (
            <>
              <b>1 posto</b> ancora disponibile
            </>
          ) : (
            <>
              <b>{freeSlots} posti</b> ancora disponibili
            </>
          )}
        </Feature>
      )}
      <Feature icon={<DesktopDeviceIcon />}>Partecipa dal tuo computer, telefono o tablet</Feature>
      <Feature icon={<GlobeIcon />}>Disponibile in Italiano</Feature>
    </ul>
  );
});

const ExperienceVerifiedLine = observer(function ExperienceVerifiedLine() {
  return (
    <p>
      <b>{fullNameOf(PostStore.adminDetails)}</b> è un utente <b>verificato</b> da Mivelo.
    </p>
  );
});

export const ExperienceAbout = observer(function ExperienceAbout() {
  return (
    <>
      <section className="ExperienceAbout">
        <ExperienceHostRow />
        <ExperienceFeatures />
        <ExperienceVerifiedLine />
      </section>
      <p className="ExperienceAbout--words">{PostStore.post.description}</p>
    </>
  );
});
