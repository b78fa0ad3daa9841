import { InfoIcon } from '@/icons/InfoIcon';
import { VerifiedIcon } from '@/icons/VerifiedIcon';
import { MvTrustLinearProgress } from '@/kit/people/MvTrustLinearProgress';
import type { ExperienceAdmin } from '../ExperienceRecord';
import { AdminSummary } from './AdminSummary';

const VerifiedItem = ({ description, isVerified }: { description: string; isVerified: boolean }) => (
  <li>
    {isVerified ? <VerifiedIcon /> : <InfoIcon color="action" />}
    {description}
    {!isVerified && <span className="unseen">: no</span>}
  </li>
);

export function AdminInfo({ admin }: { admin: ExperienceAdmin }) {
  const { verified, trust, groups } = admin;
  return (
    <section className="AdminInfo">
      <h2>Attività proposta da</h2>
      <AdminSummary admin={admin} />
      <h3>Admin Info</h3>
      <ul>
        <VerifiedItem description="Email verificata" isVerified={verified.email} />
        <VerifiedItem description="Telefono verificato" isVerified={verified.phone} />
        <VerifiedItem description="Identità verificata" isVerified={verified.document} />
      </ul>
      <p>Livello affidabilità:</p>
      <MvTrustLinearProgress value={trust} aria-label="Livello affidabilità" />
      <h3>Attività dell'admin</h3>
      <dl className="ExperienceBooking--rows">
        <div>
          <dt>Ultimo accesso:</dt>
          <dd>Pochi giorni fa</dd>
        </div>
        <div>
          <dt>Gruppi attivi:</dt>
          <dd>{groups.active} gruppi</dd>
        </div>
        <div>
          <dt>Groups joined:</dt>
          <dd>{groups.joined} gruppi</dd>
        </div>
      </dl>
      <h3>Passione per la condivisione</h3>
      <p>
        Fin da quando ero giovane mi piace organizzare eventi: all’inizio erano le feste con gli amici, poi è
        diventata una passione che non mi ha più lasciato, e oggi è il mio lavoro. Mi diverto a mettere
        insieme persone che non si conoscono e vedere cosa ne nasce. Su Mivelo troverai tante attività
        diverse, in posti sempre nuovi, per tutti i gusti e per tutte le tasche. Scegli quella che fa per te,
        porta il tuo sorriso e chi vuoi tu. Ti aspetto, a presto!
      </p>
    </section>
  );
}
