import { observer } from 'mobx-react-lite';
import useSWR from 'swr';
import { Translate } from '@/i18n/Translate';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { Spinner } from '@/kit/buttons/Spinner';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { address } from '@/lib/address';
import { fetchNetwork } from '@/services/fetchers';
import type { SharingPostDetail } from '@/services/groups/Group';
import { NotFound } from '@/ui/lists/NotFound';
import { UserRow } from '@/ui/lists/UserRow';
import { MigrationStore } from './MigrationStore';
import { migrateGroup } from './migrateGroup';
import { StepTitle } from './StepTitle';

const MigrateNetflixMemberList = observer(function MigrateNetflixMemberList() {
  const { postId, plan, members, toggleMember } = MigrationStore;
  const { data, error, mutate } = useSWR<SharingPostDetail>(
    postId ? address`/sharingPost/${postId}` : null,
    fetchNetwork,
  );
  if (error) return <ConnectionError failure={error} onPress={() => mutate()} />;
  if (!data) return <Spinner size={40} />;
  const people = Object.values(data.members ?? {});
  return (
    <>
      {people.length > 0 ? (
        <p>
          <Translate
            name="MigrateNetflix.Joiners.chosen"
            values={{ members: members.length, totalSlots: plan?.totalSlots ?? 0 }}
          />
        </p>
      ) : (
        <NotFound />
      )}
      {people.map(({ id, name, surname, image, trust }) => (
        <UserRow
          key={id}
          id={id}
          name={name}
          surname={surname}
          image={image}
          trust={trust}
          // Their profile would open below. Who comes back finds the choice again.
          callback={MigrationStore.close}
          chosen={members.includes(id)}
          onPressSend={() => toggleMember(id)}
        />
      ))}
      <FlatButton variant="contained" fullWidth onClick={() => migrateGroup(people)}>
        <Translate name="MigrateNetflix.Joiners.button" />
      </FlatButton>
    </>
  );
});

export const MigrateNetflixJoiners = () => (
  <>
    <StepTitle
      title="MigrateNetflix.Joiners.description"
      onBack={() => MigrationStore.set('step', 'selection')}
    />
    <MigrateNetflixMemberList />
  </>
);
