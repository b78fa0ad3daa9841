import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Translate } from '@/i18n/Translate';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { Spinner } from '@/kit/buttons/Spinner';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { NotFound } from '@/ui/lists/NotFound';
import { UserRow } from '@/ui/lists/UserRow';
import { MigrationStore } from './MigrationStore';
import { migrateGroup } from './migrateGroup';
import { StepTitle } from './StepTitle';

const MigrateNetflixMemberList = observer(function MigrateNetflixMemberList() {
  const { status, failure, people, plan, members, toggleMember, loadPeople } = MigrationStore;
  useEffect(() => void MigrationStore.loadPeople(), []);
  if (status === 'ERROR') return <ConnectionError failure={failure} onPress={loadPeople} />;
  if (!people) return <Spinner size={40} />;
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
          // Closes this dialog, which would otherwise cover the profile. The selection is kept.
          callback={MigrationStore.close}
          chosen={members.includes(id)}
          onPressSend={() => toggleMember(id)}
        />
      ))}
      <FlatButton variant="contained" fullWidth onClick={migrateGroup}>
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
