import { useEffect, useEffectEvent } from 'react';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { GoBack } from '@/kit/page/GoBack';
import { useTexts } from '../useTexts';

/** There is no such order, or it is another person's. */
export function InvalidOrder() {
  const { t } = useTexts();
  const { setError } = useMicroFrontend();
  const tell = useEffectEvent(() => setError(t('error')));
  useEffect(() => tell(), []);
  // Home would not show the message: it belongs to the store.
  return <GoBack above="/store/purchases" />;
}
