import type { CaptchaResult } from '@/services/captcha';
import type { Captcha } from './renderCaptcha';

/** The service's window with a riddle in it. What shows and hides it is the element two levels above. */
const CHALLENGE = ':scope > * > iframe[src*="/bframe"]';

/** A solved challenge closes too, a moment before its token comes. */
const TOKEN_DELAY_MS = 500;

/** Fails once the challenge has opened and was closed without an answer: the service itself says nothing then. */
function dismissal(signal: AbortSignal): Promise<never> {
  return new Promise((_, reject) => {
    let isOpen = false;
    const watcher = new MutationObserver((changes) => {
      for (const { target } of changes) {
        if (!(target instanceof HTMLElement) || !target.querySelector(CHALLENGE)) continue;
        const opacity = Number.parseFloat(target.style.opacity);
        if (opacity > 0) isOpen = true;
        else if (opacity === 0 && isOpen) {
          const closed = Object.assign(new Error('User clicked outside'), { code: 'USER_CANCELLED' });
          setTimeout(reject, TOKEN_DELAY_MS, closed);
        }
      }
    });
    watcher.observe(document.body, { subtree: true, attributeFilter: ['style'] });
    signal.addEventListener('abort', () => watcher.disconnect());
  });
}

/** Runs a captcha. Fails when the service does, or when the person closes the challenge. */
export async function getRecaptcha(captcha: Captcha): Promise<CaptchaResult> {
  const settled = new AbortController();
  try {
    const token = await Promise.race([captcha.executeAsync(), dismissal(settled.signal)]);
    return typeof token === 'string' ? { status: 'SUCCESS', token } : { status: 'EXPIRED' };
  } finally {
    settled.abort();
  }
}
