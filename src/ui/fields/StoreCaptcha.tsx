import { useEffect, useState } from 'react';
import { CaptchaWidget } from '@/kit/fields/captcha/CaptchaWidget';
import { getRecaptcha } from '@/kit/fields/captcha/getRecaptcha';
import type { Captcha } from '@/kit/fields/captcha/renderCaptcha';
import { recaptcha } from '@/stores/auth/recaptcha';
import { LoaderStore } from '@/stores/LoaderStore';

/** The captcha of the main app's screens: while one shows it, the stores get their tokens through `recaptcha`. */
export function StoreCaptcha({ inline }: { inline?: boolean }) {
  const [captcha, setCaptcha] = useState<Captcha>();

  useEffect(() => {
    if (captcha) return recaptcha.mount(() => getRecaptcha(captcha));
  }, [captcha]);

  // Nothing comes after a captcha that failed: the user has to be able to press again.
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
