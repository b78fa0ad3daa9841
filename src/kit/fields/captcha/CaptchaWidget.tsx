import { useEffect, useEffectEvent, useRef } from 'react';
import { retryUntilAnswered } from '@/lib/retryUntilAnswered';
import { whenIdle } from '@/lib/whenIdle';
import { type Captcha, type CaptchaEvents, loadCaptcha, renderCaptcha } from './renderCaptcha';

interface Props extends CaptchaEvents {
  /** Hands over the captcha, for `getRecaptcha`, as soon as it can be run. */
  onReady: (captcha: Captcha) => void;
  /** The service's script doesn't come. It is asked for again and again. */
  onBlocked?: () => void;
}

/** The invisible captcha: a screen shows one and runs it before it sends a guarded request. */
export function CaptchaWidget({ onReady, onBlocked, inline, onExpired, onError }: Props) {
  const place = useRef<HTMLDivElement>(null);
  const hand = useEffectEvent(onReady);
  const tellBlocked = useEffectEvent(() => onBlocked?.());
  const isInline = useEffectEvent(() => inline);
  const tellExpiry = useEffectEvent(() => onExpired?.());
  const tellError = useEffectEvent(() => onError?.());

  useEffect(() => {
    // The service wants an empty element, and never gives one back.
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
