import { observer } from 'mobx-react-lite';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { addToastSubjectIfLeft } from '@/stores/addToastSubjectIfLeft';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { ToastStore } from '@/stores/ToastStore';
import { trackRoute } from '@/stores/trackRoute';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import { SharingsStore } from '../SharingsStore';
import { type Profile, ProfileViewStore } from './ProfileViewStore';

/**
 * Returns a function that shows a success toast. The toast includes the user's name if another page has
 * opened since.
 */
const createNotifier = (profile: Profile) => {
  const isOnPage = trackRoute();
  return (text: string) => {
    ToastStore.success(text);
    addToastSubjectIfLeft(isOnPage, fullNameOf(profile));
  };
};

const sendRequest = (profile: Profile) =>
  PostStore.openRelationDialog(async (kind) => {
    const { id } = profile;
    const notify = createNotifier(profile);
    if (!(await ContactStore.accept(id, 'suggestions', kind, 'RelationshipModal.set'))) return;
    ProfileViewStore.setRelation(id, { status: 'pending', relation: kind, sentBy: null });
    notify('RelationshipModal.set');
  }, profile.relation.relation);

async function accept(profile: Profile) {
  const { id } = profile;
  const notify = createNotifier(profile);
  if (!(await ContactStore.accept(id, 'incoming'))) return;
  ProfileViewStore.setRelation(id, { status: 'connected' });
  notify('ContactsModule.accept');
}

async function refuse(profile: Profile) {
  const { id } = profile;
  const notify = createNotifier(profile);
  if (!(await ContactStore.decline({ userId: id, list: 'incoming' }))) return;
  ProfileViewStore.setRelation(id, { status: 'declined' });
  notify('ContactsModule.refuse');
}

const ContactRequest = observer(function ContactRequest({ profile }: { profile: Profile }) {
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

export const ProfileRelationBox = observer(function ProfileRelationBox({ profile }: { profile: Profile }) {
  const { id, relation } = profile;
  const { status, sentBy } = relation;
  if (status === 'me' || status === 'declined') return null;
  if (status === 'pending' && sentBy === id) return <ContactRequest profile={profile} />;
  if (status === 'connected') {
    const relationships = PostStore._relationships;
    // Contacts without a specified relationship are shown as friends.
    const relationship =
      relationships.find(({ entry }) => entry === relation.relation?.toLowerCase()) ?? relationships[0];
    return (
      <section className="ProfileRelationBox">
        <Text id="Profile.currentRelationship" />
        <b>
          <Text id={relationship?.title} />
        </b>
      </section>
    );
  }
  // A pending request to join one of this user's groups also counts as a contact request.
  const isPending = status === 'pending' || SharingsStore.hasPendingRelation(id) !== undefined;
  return (
    <Button
      title={isPending ? 'Profile.pendingButton' : 'Profile.sendButton'}
      disabled={isPending}
      busy={ContactStore.isBusyWith(id)}
      onPress={() => sendRequest(profile)}
    />
  );
});
