import type { ReactNode } from 'react';
import { ShieldIcon } from '@/icons/ShieldIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { MomentStore } from '@/kit/MomentStore';
import { Money } from '@/lib/Money';
import type { ExperienceDetails } from '../ExperienceRecord';
import { capitalizeWords } from './capitalizeWords';
import { DrawerTitle } from './DrawerTitle';
import { useBooking } from './useBooking';
import { useStepHistory } from './useStepHistory';

const Row = ({ name, children }: { name: string; children: ReactNode }) => (
  <div>
    <dt>{name}</dt>
    <dd>{children}</dd>
  </div>
);

export function ExperienceSummaryStep({ details }: { details: ExperienceDetails }) {
  const { date = 0, people, total } = useBooking(details);
  const { push } = useStepHistory();
  const times = [date, date + details.duration].map((time) => MomentStore.e(time).format('HH:mm'));
  return (
    <>
      <DrawerTitle title="Conferma prenotazione" />
      <p className="ExperienceBooking--note">La tua prenotazione:</p>
      <dl className="ExperienceBooking--rows">
        <Row name="Data">{capitalizeWords(MomentStore.e(date).format('ddd, DD MMM'))}</Row>
        <Row name="Fascia oraria">{times.join('-')}</Row>
        <Row name="Partecipanti">{people}</Row>
        <Row name="Totale da pagare">{Money.toString(total)}</Row>
      </dl>
      <p className="ExperienceBooking--refund">
        <ShieldIcon color="success" />
        <small>
          Puoi cancellare e avere il rimborso totale di questa attività entro 24 ore dall’acquisto.
        </small>
      </p>
      <FlatButton variant="contained" color="secondary" fullWidth onClick={() => push('payment')}>
        Procedi al pagamento
      </FlatButton>
    </>
  );
}
