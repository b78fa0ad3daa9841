/*
 * Shows the components that depict people: avatars, trust and verification badges, strips, banners
 * and round buttons, each in its ordinary and its extreme states. The samples share one `person`,
 * one embedded photo and one slow `press` handler, so they need no account and load no picture
 * from a server. Props written after the spread of `person` override it, which is how the variants
 * without a photo or without a press are made. Loading the module also registers a verified id,
 * which the `ProfileAvatar` samples refer to.
 */
import { useState } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { AddUserModal } from '@/kit/friends/AddUserModal';
import { FindYourFriendsBanner } from '@/kit/friends/FindYourFriendsBanner';
import { HomeFindYourFriendBanner } from '@/kit/friends/HomeFindYourFriendBanner';
import { MicroFrontendContext, type MicroFrontendValues } from '@/kit/microFrontend/MicroFrontendContext';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { MvTrustBadge } from '@/kit/people/MvTrustBadge';
import { MvVerifiedBadge } from '@/kit/people/MvVerifiedBadge';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { VerifiedUsersStore } from '@/stores/VerifiedUsersStore';
import { RoundIconButton } from '../buttons/RoundIconButton';
import { ProfileAvatar } from '../people/ProfileAvatar';
import { UserAvatarStrip } from '../people/UserAvatarStrip';
import { CounterBadge } from '../text/CounterBadge';
import { longName } from './hardSamples';
import { Sample } from './Sample';
import { samplePhoto } from './samplePhoto';

/**
 * The empty `onClick` is there so that the avatars have a handler. The sample that is not to be
 * pressed sets it back to undefined.
 */
const person = { fullName: 'Giulia Bianchi', profilePictureUrl: samplePhoto, onClick: () => undefined };
/**
 * Resolves after two seconds, so a component that waits for its handler stays in its busy state
 * long enough to be seen.
 */
const press = () => new Promise((done) => setTimeout(done, 2000));

// Runs once when the module loads, before anything here is rendered. The id must equal the
// `id="sample"` given to two of the avatars below; the one between them has no id and so can't
// match.
VerifiedUsersStore.add(['sample']);

/**
 * Fifteen people with ids 1 to 15. Only index 0 is falsy, so the first gets the very long name.
 * `index % 4` is 0 for the indexes 0, 4, 8 and 12, so these four have no photo and show the
 * placeholder case next to real pictures.
 */
const friends = Array.from({ length: 15 }, (_, index) => ({
  id: index + 1,
  name: index ? 'Giulia' : longName,
  surname: 'Bianchi',
  imagePath: index % 4 ? samplePhoto : null,
}));

/**
 * Holds the open flag for the modal, which is controlled through `isOpen` and is closed only when
 * `onClose` sets the flag back.
 */
function AddUser() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FlatButton variant="outlined" onClick={() => setOpen(true)}>
        Add a person
      </FlatButton>
      <AddUserModal userId={1} source="Gallery" isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

export default function People() {
  // The context value is cast by way of `unknown` because it has just `navigateToUrl`. A banner
  // that reads anything else from this context would get undefined, so extend the object if it
  // comes to need more.
  return (
    <>
      <Sample name="a member: trust, verified identity">
        <div className="GalleryLine">
          <UserAvatar {...person} trust={87} verified profileUrl="/profile/1" />
          <UserAvatar {...person} trust={0} />
          <UserAvatar {...person} trust={100} verified />
        </div>
      </Sample>
      <Sample name="96, 48 and 30 px">
        <div className="GalleryLine">
          <UserAvatar {...person} trust={64} verified size={96} />
          <UserAvatar {...person} trust={64} verified size={48} />
          <UserAvatar {...person} trust={64} verified size={30} trustBadgeProps={{ invisible: true }} />
        </div>
      </Sample>
      <Sample name="without a photo, not to be pressed, above 100">
        <div className="GalleryLine">
          <UserAvatar {...person} profilePictureUrl={undefined} trust={35} />
          <UserAvatar {...person} onClick={undefined} trust={35} />
          <UserAvatar {...person} trust={150} />
        </div>
      </Sample>
      <Sample name="ring, photo and shield on their own">
        <div className="GalleryLine">
          <MvTrustBadge value={42} size={64}>
            4.8
          </MvTrustBadge>
          <LazyAvatar src={samplePhoto} alt="Giulia Bianchi" />
          <MvVerifiedBadge>
            <LazyAvatar src={samplePhoto} alt="Giulia Bianchi" style={{ width: 80, height: 80 }} />
          </MvVerifiedBadge>
          <MvVerifiedBadge size="default" overlap="circle">
            <LazyAvatar src={samplePhoto} alt="Giulia Bianchi" />
          </MvVerifiedBadge>
        </div>
      </Sample>
      <Sample name="main app: picture, online or away, verified">
        <div className="GalleryLine">
          <ProfileAvatar image={samplePhoto} size={44} id="sample" online />
          <ProfileAvatar image={samplePhoto} size={44} online={false} />
          <ProfileAvatar image={samplePhoto} size={80} id="sample" online />
        </div>
      </Sample>
      <Sample name="main app: a strip of people, and an empty one">
        <UserAvatarStrip users={friends} title="Friends (15)" onSeeAll={press} />
        <UserAvatarStrip title="Friends" emptyComponent="Nobody so far" />
      </Sample>
      <Sample name="finding friends">
        <FindYourFriendsBanner onClick={press} />
        <AddUser />
      </Sample>
      <Sample name="in place of the groups of one's contacts">
        <MicroFrontendContext value={{ navigateToUrl: press } as unknown as MicroFrontendValues}>
          <HomeFindYourFriendBanner />
        </MicroFrontendContext>
      </Sample>
      <Sample name="main app: round buttons, counters">
        <div className="GalleryLine">
          <RoundIconButton aria-label="Accept" onPress={press} />
          <RoundIconButton aria-label="Refuse" icon="md-close" color="red" outline onPress={press} />
          <RoundIconButton aria-label="Message" icon="md-send" size={44} onPress={press} />
          <RoundIconButton aria-label="Edit" icon="md-create" color="gray" disabled />
          {[7, 250].map((count) => (
            <CounterBadge key={count} value={count}>
              <RoundIconButton aria-label="Share" icon="md-share" size={40} onPress={press} />
            </CounterBadge>
          ))}
        </div>
      </Sample>
    </>
  );
}
