import { useEffect, useEffectEvent } from 'react';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { GoBack } from '@/kit/page/GoBack';
import { useTexts } from '../useTexts';

/** Shown if the order doesn't exist or belongs to another user. */
export function InvalidOrder() {
  const { t } = useTexts();
  const { setError } = useMicroFrontend();
  const showError = useEffectEvent(() => setError(t('error')));
  useEffect(() => showError(), []);
  // Redirects to a page of the store, because the home page wouldn't show the error.
  return <GoBack above="/store/purchases" />;
}
