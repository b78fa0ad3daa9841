import { observer } from 'mobx-react-lite';
import { type ComponentType, lazy, Suspense } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { recaptcha } from '@/stores/auth/recaptcha';

async function importCaptcha() {
  try {
    return await import('@/ui/fields/StoreCaptcha');
  } catch {
    recaptcha.block();
    return undefined;
  }
}

/** Repeats a failed import. If `lazy` rejected, an error message would replace the whole page. */
const StoreCaptcha = lazy(
  () => new Promise<{ default: ComponentType }>((resolve) => void retryUntilAnswered(importCaptcha, resolve)),
);

/** Captcha of log-in and sign-up, if enabled. Stays mounted while guests navigate between the two. */
export const GuestCaptcha = observer(function GuestCaptcha() {
  return <Suspense>{recaptcha.isDue && <StoreCaptcha />}</Suspense>;
});
