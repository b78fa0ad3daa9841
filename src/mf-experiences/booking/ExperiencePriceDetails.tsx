import { useParameters } from '@/kit/hooks/useParameters';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { Money } from '@/lib/Money';
import type { ExperienceDetails } from '../ExperienceRecord';
import { DrawerTitle } from './DrawerTitle';
import './ExperiencePriceDetails.css';

export function ExperiencePriceDetails({ details }: { details: ExperienceDetails }) {
  const { price, freeAvailability } = details;
  const { text, setParameters } = useParameters();
  const navigateToUrl = useNavigateToUrl();
  const close = () => setParameters({ priceDetails: null });
  return (
    <ResponsiveDialog open={text('priceDetails') === '1'} onClose={close} lang="it">
      <DrawerTitle title="Dettagli prezzi" onBack={close} />
      <section className="ExperiencePrices">
        <h3>Prezzi individuali</h3>
        <p>
          Adulti e bambini <span>A partire da {Money.toString(price)}</span>
        </p>
      </section>
      <section className="ExperiencePrices">
        <h3>Gruppo privato</h3>
        <small>Tu e il tuo gruppo sarete gli unici a partecipare all’attività.</small>
        <p>
          Adulti e bambini <span>A partire da {Money.toString(Money.multiply(price, freeAvailability))}</span>
        </p>
        <p>
          10+ ospiti{' '}
          <button
            type="button"
            className="ExperienceBooking--link"
            onClick={() => navigateToUrl('/faqs/service-support')}
          >
            Contattaci
          </button>
        </p>
      </section>
      <small className="ExperiencePrices">* I neonati non sono inclusi nel conteggio degli ospiti</small>
    </ResponsiveDialog>
  );
}
