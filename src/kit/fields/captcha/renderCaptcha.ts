import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { settings } from '@/services/settings';

declare const grecaptcha: {
  ready(callback: () => void): void;
  render(
    place: HTMLElement,
    options: {
      sitekey: string;
      size: 'invisible';
      badge: 'bottomright' | 'inline';
      callback: (token: string) => void;
      'expired-callback': () => void;
      'error-callback': () => void;
    },
  ): number;
  execute(id: number): void;
  reset(id: number): void;
};

/** A captcha that is ready to be run. */
export interface Captcha {
  /** Gives the token; nothing when it has expired. Fails when the service does. */
  executeAsync(): Promise<string | null>;
}

export interface CaptchaEvents {
  /** The service's badge stands in its place on the page, not over the page's lower corner. */
  inline?: boolean;
  onExpired?: () => void;
  onError?: () => void;
}

export const loadCaptcha = loadOnce(async () => {
  await injectScript({ src: settings.RECAPTCHA_SCRIPT });
  await new Promise<void>((resolve) => grecaptcha.ready(resolve));
});

/** Puts the service's widget into an empty element of the page, once `loadCaptcha` is through. */
export function renderCaptcha(place: HTMLElement, { inline, onExpired, onError }: CaptchaEvents): Captcha {
  let run: { resolve: (token: string | null) => void; reject: (failure: Error) => void } | undefined;
  const id = grecaptcha.render(place, {
    sitekey: settings.RECAPTCHA,
    size: 'invisible',
    badge: inline ? 'inline' : 'bottomright',
    callback: (token) => run?.resolve(token),
    'expired-callback': () => {
      run?.resolve(null);
      onExpired?.();
    },
    'error-callback': () => {
      run?.reject(new Error('The captcha service failed'));
      onError?.();
    },
  });
  return {
    executeAsync() {
      // A token counts once, so each run starts from nothing.
      grecaptcha.reset(id);
      return new Promise((resolve, reject) => {
        run = { resolve, reject };
        grecaptcha.execute(id);
      });
    },
  };
}
