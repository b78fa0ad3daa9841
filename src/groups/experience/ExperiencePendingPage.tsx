import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CardStatus, CardStore } from '@/card/CardStore';
import { loadWithRetry } from '@/services/onServiceBack';
import { Button } from '@/ui/buttons/Button';
import { goToPayment } from '../button/goToPayment';
import { PostStore } from '../PostStore';
import { ExperienceAbout } from './ExperienceAbout';
import { ExperienceHeader } from './ExperienceHeader';
import { ShutExperience } from './ShutExperience';
import { WaitingNote } from './WaitingNote';

/** Shown until the host responds. Users without a saved card can add one. */
const Waiting = observer(function Waiting() {
  return (
    <>
      <WaitingNote title="Richiesta inviata">
        Ti avvisiamo appena {PostStore.adminDetails.name} risponde. Per ora non paghi niente.
      </WaitingNote>
      {CardStore.status === CardStatus.SUCCESS_EMPTY && (
        <Button color="red" fullWidth onPress={goToPayment}>
          Aggiungi la carta
        </Button>
      )}
    </>
  );
});

export const ExperiencePendingPage = observer(function ExperiencePendingPage() {
  useEffect(() => loadWithRetry(CardStore.load), []);
  return (
    <ExperienceHeader action={PostStore.isShut ? <ShutExperience /> : <Waiting />}>
      <ExperienceAbout />
    </ExperienceHeader>
  );
});
