import { useEffect } from 'react';
import { AppShellStore } from '@/stores/AppShellStore';

/** The address that signs the user out. */
export default function LogoutPage() {
  useEffect(() => void AppShellStore.clearStorage(), []);
  return null;
}
