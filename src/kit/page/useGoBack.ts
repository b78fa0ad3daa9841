import { useNavigate } from 'react-router';
import { canGoBack } from '@/device/backHandlers';

/**
 * Goes to the screen before, or home when the app was opened on this one, unless it has a nearer place above it. That takes
 * the place of this one: its own way back would lead here again.
 */
export function useGoBack(above = '/'): () => void {
  const navigate = useNavigate();
  return () => (canGoBack() ? navigate(-1) : navigate(above, { replace: true }));
}
