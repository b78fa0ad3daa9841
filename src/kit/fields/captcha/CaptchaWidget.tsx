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
  const container = useRef<HTMLDivElement>(null);
  const notifyReady = useEffectEvent(onReady);
  const notifyBlocked = useEffectEvent(() => onBlocked?.());
  const isInline = useEffectEvent(() => inline);
  const notifyExpired = useEffectEvent(() => onExpired?.());
  const notifyError = useEffectEvent(() => onError?.());

  useEffect(() => {
    // The captcha service needs an empty element and can't be removed from it.
    const element = document.createElement('div');
    container.current?.append(element);

    const load = async () => {
      await whenIdle();
      return loadCaptcha().then(() => true, notifyBlocked);
    };
    const stop = retryUntilAnswered(load, () =>
      notifyReady(
        renderCaptcha(element, { inline: isInline(), onExpired: notifyExpired, onError: notifyError }),
      ),
    );
    return () => {
      stop();
      element.remove();
    };
  }, []);

  return <div ref={container} />;
}
