import { observer } from 'mobx-react-lite';
import { lazy, Suspense } from 'react';
import { recaptcha } from '@/stores/auth/recaptcha';

const CaptchaWidget = lazy(async () => ({
  default: (await import('@/ui/fields/CaptchaWidget')).CaptchaWidget,
}));

/** The captcha of log-in and sign-up, where the operator wants one. It stays while the guest changes screens. */
export const GuestCaptcha = observer(function GuestCaptcha() {
  return <Suspense>{recaptcha.isEnabled && <CaptchaWidget />}</Suspense>;
});
