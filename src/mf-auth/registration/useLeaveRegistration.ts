import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';

/** Goes on to the app. Whoever has passed or skipped the registration doesn't meet it again on the way back. */
export function useLeaveRegistration(): () => void {
  const navigateToUrl = useNavigateToUrl();
  return () => navigateToUrl('/', { replace: true });
}
