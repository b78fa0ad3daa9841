import { useEffect } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { ToastStore } from '@/stores/ToastStore';

const SHOWN_MS = 10_000;

/** Leads to another place, and says why. */
export function ToastRedirect({ message, to }: { message: TextKey; to: string }) {
  useEffect(() => {
    ToastStore.error(message, undefined, undefined, '', SHOWN_MS);
  }, [message]);
  return <RouterRedirect to={to} />;
}
