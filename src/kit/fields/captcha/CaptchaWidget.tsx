import { useEffect, useEffectEvent, useRef } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { whenIdle } from '@/lib/whenIdle';
import { type Captcha, type CaptchaEvents, loadCaptcha, renderCaptcha } from './renderCaptcha';

interface Props extends CaptchaEvents {
  /** Called once the captcha is ready for `getRecaptcha`. */
  onReady: (captcha: Captcha) => void;
  /** Called each time the captcha script fails to load. Loading is retried. */
  onBlocked?: () => void;
}

/** Invisible captcha. Run it with `getRecaptcha` before a protected request. */
export function CaptchaWidget({ onReady, onBlocked, inline, onExpired, onError }: Props) {
  const place = useRef<HTMLDivElement>(null);
  const hand = useEffectEvent(onReady);
  const tellBlocked = useEffectEvent(() => onBlocked?.());
  const isInline = useEffectEvent(() => inline);
  const tellExpiry = useEffectEvent(() => onExpired?.());
  const tellError = useEffectEvent(() => onError?.());

  useEffect(() => {
    // The captcha service needs an empty element and can't be removed from it.
    const own = document.createElement('div');
    place.current?.append(own);

    const load = async () => {
      await whenIdle();
      return loadCaptcha().then(() => true, tellBlocked);
    };
    const stop = retryUntilAnswered(load, () =>
      hand(renderCaptcha(own, { inline: isInline(), onExpired: tellExpiry, onError: tellError })),
    );
    return () => {
      stop();
      own.remove();
    };
  }, []);

  return <div ref={place} />;
}
