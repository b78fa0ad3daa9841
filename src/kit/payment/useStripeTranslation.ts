import { useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import en from './providerMessages/en';
import es from './providerMessages/es';
import it from './providerMessages/it';
import pt from './providerMessages/pt';

const texts = { en, es, it, pt };

/** Translates the payment provider's error codes in micro-frontends. Returns unknown codes unchanged. */
export function useStripeTranslation() {
  const { t } = useNamespacedTranslation('useStripeTranslation', texts);
  return { tStripe: (code: string): string => t(code) };
}
