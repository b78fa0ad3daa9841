import type { CaptchaResult } from '@/services/captcha';
import type { Captcha } from './renderCaptcha';

/** Iframe of the captcha challenge. The service shows and hides the element two levels above it. */
const CHALLENGE = ':scope > * > iframe[src*="/bframe"]';

/** Time for the token to arrive after a solved challenge has closed. */
const TOKEN_DELAY_MS = 500;

/** Rejects when the user closes the challenge, which the service doesn't report. */
function rejectOnDismissal(signal: AbortSignal): Promise<never> {
  return new Promise((_, reject) => {
    let isOpen = false;
    const watcher = new MutationObserver((changes) => {
      for (const { target } of changes) {
        if (!(target instanceof HTMLElement) || !target.querySelector(CHALLENGE)) continue;
        const opacity = Number.parseFloat(target.style.opacity);
        if (opacity > 0) isOpen = true;
        else if (opacity === 0 && isOpen) {
          const cancelError = Object.assign(new Error('User clicked outside'), { code: 'USER_CANCELLED' });
          setTimeout(reject, TOKEN_DELAY_MS, cancelError);
        }
      }
    });
    watcher.observe(document.body, { subtree: true, attributeFilter: ['style'] });
    signal.addEventListener('abort', () => watcher.disconnect());
  });
}

/** Runs a captcha. Rejects if the service fails or the user closes the challenge. */
export async function getRecaptcha(captcha: Captcha): Promise<CaptchaResult> {
  const watchController = new AbortController();
  try {
    const token = await Promise.race([captcha.executeAsync(), rejectOnDismissal(watchController.signal)]);
    return typeof token === 'string' ? { status: 'SUCCESS', token } : { status: 'EXPIRED' };
  } finally {
    watchController.abort();
  }
}
