import { useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import en from './providerMessages/en';
import es from './providerMessages/es';
import it from './providerMessages/it';
import pt from './providerMessages/pt';

const texts = { en, es, it, pt };

/** The payment provider's reasons in words, for micro-frontends. A reason that nobody knows stays as it is. */
export function useStripeTranslation() {
  const { t } = useNamespacedTranslation('useStripeTranslation', texts);
  return { tStripe: (code: string): string => t(code) };
}
