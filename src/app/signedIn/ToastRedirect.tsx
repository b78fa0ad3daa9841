import { useEffect } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { ToastStore } from '@/stores/ToastStore';

const SHOWN_MS = 10_000;

export function ToastRedirect({ message, to }: { message: TextKey; to: string }) {
  useEffect(() => {
    // Keeps a message that is already visible, such as the confirmation of an email address.
    const hasOtherMessage = ToastStore.opacity > 0 && ToastStore.hint !== message;
    if (!hasOtherMessage) ToastStore.error(message, undefined, undefined, '', SHOWN_MS);
  }, [message]);
  return <RouterRedirect to={to} />;
}
