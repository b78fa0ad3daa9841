import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { MvTrustBadge } from '@/kit/people/MvTrustBadge';
import { MvVerifiedBadge } from '@/kit/people/MvVerifiedBadge';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { VerifiedUsersStore } from '@/stores/VerifiedUsersStore';
import { RoundIconButton } from '../buttons/RoundIconButton';
import { Row } from '../page/Row';
import { ProfileAvatar } from '../people/ProfileAvatar';
import { CounterBadge } from '../text/CounterBadge';
import { Sample } from './Sample';
import { samplePhoto } from './samplePhoto';

const person = { fullName: 'Giulia Bianchi', profilePictureUrl: samplePhoto, onClick: () => undefined };
const press = () => new Promise((done) => setTimeout(done, 2000));

VerifiedUsersStore.add(['sample']);

export default function People() {
  return (
    <>
      <Sample name="a member: trust, verified identity">
        <Row style="GalleryLine">
          <UserAvatar {...person} trust={87} verified profileUrl="/profile/1" />
          <UserAvatar {...person} trust={0} />
          <UserAvatar {...person} trust={100} verified />
        </Row>
      </Sample>
      <Sample name="96, 48 and 30 px">
        <Row style="GalleryLine">
          <UserAvatar {...person} trust={64} verified size={96} />
          <UserAvatar {...person} trust={64} verified size={48} />
          <UserAvatar {...person} trust={64} verified size={30} trustBadgeProps={{ invisible: true }} />
        </Row>
      </Sample>
      <Sample name="without a photo, not to be pressed, above 100">
        <Row style="GalleryLine">
          <UserAvatar {...person} profilePictureUrl={undefined} trust={35} />
          <UserAvatar {...person} onClick={undefined} trust={35} />
          <UserAvatar {...person} trust={150} />
        </Row>
      </Sample>
      <Sample name="ring, photo and shield on their own">
        <Row style="GalleryLine">
          <MvTrustBadge value={42} size={64}>
            <span className="ts14">4.8</span>
          </MvTrustBadge>
          <LazyAvatar src={samplePhoto} alt="Giulia Bianchi" />
          <MvVerifiedBadge>
            <LazyAvatar src={samplePhoto} alt="Giulia Bianchi" style={{ width: 80, height: 80 }} />
          </MvVerifiedBadge>
          <MvVerifiedBadge size="default" overlap="circle">
            <LazyAvatar src={samplePhoto} alt="Giulia Bianchi" />
          </MvVerifiedBadge>
        </Row>
      </Sample>
      <Sample name="main app: picture, online or away, verified">
        <Row style="GalleryLine">
          <ProfileAvatar image={samplePhoto} size={44} id="sample" online />
          <ProfileAvatar image={samplePhoto} size={44} online={false} />
          <ProfileAvatar image={samplePhoto} size={80} id="sample" online />
        </Row>
      </Sample>
      <Sample name="main app: round buttons, counters">
        <Row style="GalleryLine">
          <RoundIconButton aria-label="Accept" onPress={press} />
          <RoundIconButton aria-label="Refuse" icon="md-close" color="red" outline onPress={press} />
          <RoundIconButton aria-label="Message" icon="md-send" size={44} onPress={press} />
          <RoundIconButton aria-label="Edit" icon="md-create" color="gray" disabled />
          {[7, 250].map((count) => (
            <CounterBadge key={count} value={count}>
              <RoundIconButton aria-label="Share" icon="md-share" size={40} onPress={press} />
            </CounterBadge>
          ))}
        </Row>
      </Sample>
    </>
  );
}
