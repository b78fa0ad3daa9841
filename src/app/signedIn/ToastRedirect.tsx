import { useEffect } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { RouterRedirect } from '@/kit/page/RouterRedirect';
import { ToastStore } from '@/stores/ToastStore';

const SHOWN_MS = 10_000;

/** Leads to another place, and says why. */
export function ToastRedirect({ message, to }: { message: TextKey; to: string }) {
  useEffect(() => {
    // What a link has come to, such as a confirmed e-mail address, isn't what is refused here.
    const isOtherSaid = ToastStore.opacity > 0 && ToastStore.hint !== message;
    if (!isOtherSaid) ToastStore.error(message, undefined, undefined, '', SHOWN_MS);
  }, [message]);
  return <RouterRedirect to={to} />;
}
