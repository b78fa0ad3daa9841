import { useEffect } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

export default function LogoutPage() {
  // Deferred until React has committed this page: updating a suspended screen during the commit throws.
  useEffect(() => queueMicrotask(() => void AppShellStore.clearStorage()), []);
  return null;
}
