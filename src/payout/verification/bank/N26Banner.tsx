import { Translate } from '@/i18n/Translate';
import { lazySettings } from '@/services/lazySettings';
import { ConfigurationGate } from '@/ui/configuration/ConfigurationGate';
import { BankOfferDrawing } from './BankOfferDrawing';
import './N26Banner.css';

/** Advert of a partner bank, enabled per market by the remote configuration. */
export const N26Banner = ({ country }: { country: string }) =>
  lazySettings.N26_PAGE && (
    <ConfigurationGate configKey={`frontEnd.N26Banner.enabled.${country}`} defaultValue={false}>
      <aside className="N26Banner">
        <BankOfferDrawing />
        <p>
          <Translate name="N26Banner.text" />{' '}
          <a href={lazySettings.N26_PAGE} target="_blank" rel="noopener">
            <Translate name="N26Banner.findMore" />
          </a>
        </p>
      </aside>
    </ConfigurationGate>
  );
