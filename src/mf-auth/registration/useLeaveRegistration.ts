import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';

/** Opens the home page. Replaces the history entry, so that back navigation skips the registration. */
export function useLeaveRegistration(): () => void {
  const navigateToUrl = useNavigateToUrl();
  return () => navigateToUrl('/', { replace: true });
}
