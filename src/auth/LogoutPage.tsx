import { useEffect } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

/** The address that signs the user out. */
export default function LogoutPage() {
  // Not while React is still putting this page up: it fails when a screen that waits is drawn anew meanwhile.
  useEffect(() => queueMicrotask(() => void AppShellStore.clearStorage()), []);
  return null;
}
