import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { recaptcha } from '@/stores/auth/recaptcha';

const StoreCaptcha = lazy(async () => ({
  default: (await import('@/ui/fields/StoreCaptcha')).StoreCaptcha,
}));

/** Captcha of log-in and sign-up, if enabled. Stays mounted while guests navigate between the two. */
export const GuestCaptcha = observer(function GuestCaptcha() {
  return <Suspense>{recaptcha.isDue && <StoreCaptcha />}</Suspense>;
});
