import { useNavigate } from 'react-router';
import { canGoBack } from '@/device/backHandlers';

/**
 * Returns a handler that goes back to the previous page. If the app was opened on this page, it goes to
 * `above` instead and replaces the history entry, so that going back doesn't lead here again.
 */
export function useGoBack(above = '/'): () => void {
  const navigate = useNavigate();
  return () => (canGoBack() ? navigate(-1) : navigate(above, { replace: true }));
}
