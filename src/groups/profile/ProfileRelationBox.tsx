import { observer } from 'mobx-react-lite';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { nameSubjectIfLeft } from '@/stores/nameSubjectIfLeft';
import { ToastStore } from '@/stores/ToastStore';
import { trackRoute } from '@/stores/trackRoute';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { SharingsStore } from '../SharingsStore';
import { type Profile, ProfileViewStore } from './ProfileViewStore';

/** Whoever has gone on to somebody else meanwhile reads whom it is about. */
const telling = (profile: Profile) => {
  const isHere = trackRoute();
  return (text: string) => {
    ToastStore.success(text);
    nameSubjectIfLeft(isHere, fullNameOf(profile));
  };
};

const ask = (profile: Profile) =>
  PostStore.askRelation(async (kind) => {
    const { id } = profile;
    const tell = telling(profile);
    if (!(await ContactStore.accept(id, 'suggestions', kind, 'RelationshipModal.set'))) return;
    ProfileViewStore.setRelation(id, { status: 'pending', relation: kind, sentBy: null });
    tell('RelationshipModal.set');
  }, profile.relation.relation);

async function accept(profile: Profile) {
  const { id } = profile;
  const tell = telling(profile);
  if (!(await ContactStore.accept(id, 'incoming'))) return;
  ProfileViewStore.setRelation(id, { status: 'connected' });
  tell('ContactsModule.accept');
}

async function refuse(profile: Profile) {
  const { id } = profile;
  const tell = telling(profile);
  if (!(await ContactStore.decline({ userId: id, list: 'incoming' }))) return;
  ProfileViewStore.setRelation(id, { status: 'declined' });
  tell('ContactsModule.refuse');
}

const Question = observer(function Question({ profile }: { profile: Profile }) {
  const busy = ContactStore.isBusyWith(profile.id);
  return (
    <section className="ProfileRelationBox">
      <Text id="Profile.wantsContact" inject={[profile.name]} />
      <div className="ProfileRelationBox--answers">
        <Button title="Request.accept" busy={busy} onPress={() => accept(profile)} />
        <Button title="Profile.refuse" busy={busy} outline onPress={() => refuse(profile)} />
      </div>
    </section>
  );
});

/** What the user and somebody else are to each other, or the way there. */
export const ProfileRelationBox = observer(function ProfileRelationBox({ profile }: { profile: Profile }) {
  const { id, relation } = profile;
  const { status, sentBy } = relation;
  if (status === 'me' || status === 'declined') return null;
  if (status === 'pending' && sentBy === id) return <Question profile={profile} />;
  if (status === 'connected') {
    const kinds = PostStore._relationships;
    // Who hasn't said what ties them is a friend.
    const kind = kinds.find(({ entry }) => entry === relation.relation?.toLowerCase()) ?? kinds[0];
    return (
      <section className="ProfileRelationBox">
        <Text id="Profile.currentRelationship" />
        <b>
          <Text id={kind?.title} />
        </b>
      </section>
    );
  }
  // Whoever wants to join a group of theirs has asked them already.
  const isAsked = status === 'pending' || SharingsStore.hasPendingRelation(id) !== undefined;
  return (
    <Button
      title={isAsked ? 'Profile.pendingButton' : 'Profile.sendButton'}
      disabled={isAsked}
      busy={ContactStore.isBusyWith(id)}
      onPress={() => ask(profile)}
    />
  );
});
