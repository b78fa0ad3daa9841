import { useEffect, useState } from 'react';
import { CaptchaWidget } from '@/kit/fields/captcha/CaptchaWidget';
import { getRecaptcha } from '@/kit/fields/captcha/getRecaptcha';
import type { Captcha } from '@/kit/fields/captcha/renderCaptcha';
import { recaptcha } from '@/stores/auth/recaptcha';
import { LoaderStore } from '@/stores/LoaderStore';

/** Captcha for screens of the main app. While it is mounted, stores can get a token from `recaptcha`. */
export default function StoreCaptcha({ inline }: { inline?: boolean }) {
  const [captcha, setCaptcha] = useState<Captcha>();

  useEffect(() => {
    if (captcha) return recaptcha.mount(() => getRecaptcha(captcha));
  }, [captcha]);

  // After a failed captcha no request follows, so the loader has to be hidden for the user to retry.
  return (
    <CaptchaWidget
      inline={inline}
      onReady={setCaptcha}
      onBlocked={recaptcha.block}
      onExpired={LoaderStore.hide}
      onError={LoaderStore.hide}
    />
  );
}
