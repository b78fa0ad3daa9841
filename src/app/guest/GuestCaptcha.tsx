import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { recaptcha } from '@/stores/auth/recaptcha';

const StoreCaptcha = lazy(async () => ({
  default: (await import('@/ui/fields/StoreCaptcha')).StoreCaptcha,
}));

/** The captcha of log-in and sign-up, where the operator wants one. It stays while the guest changes screens. */
export const GuestCaptcha = observer(function GuestCaptcha() {
  return <Suspense>{recaptcha.isDue && <StoreCaptcha />}</Suspense>;
});
