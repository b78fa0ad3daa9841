import { runInAction, when } from 'mobx';
import { isDismissal } from '@/device/social/isDismissal';
import { BaseStore, createInstance } from '@/lib/BaseStore';
import { withTimeout } from '@/lib/withTimeout';
import { type CaptchaResult, needsCaptcha } from '@/services/captcha';
import { ToastStore } from '../ToastStore';
import { RemoteConfiguration } from '../user/RemoteConfiguration';

type Run = () => Promise<CaptchaResult>;

/** How long a request waits for a captcha that is still loading. */
const CAPTCHA_TIMEOUT_MS = 10_000;
/** Shorter timeout while it's unknown whether a captcha is required. */
const OPTIONAL_CAPTCHA_TIMEOUT_MS = 3000;

/** The captcha of the current screen. Provides the tokens for requests that need one. */
export const recaptcha = createInstance(
  class Recaptcha extends BaseStore {
    static override readonly byReference = ['run'];

    private run: Run | undefined = undefined;
    /** The captcha can't be loaded, e.g. because of an ad blocker. */
    isBlocked = false;

    /** A button that needs a captcha has been pressed. */
    private isWanted = false;

    get loaded(): boolean {
      return this.run !== undefined;
    }

    /** Whether guests need a captcha to log in or sign up; undefined until the settings are loaded. */
    get isEnabled(): boolean | undefined {
      return needsCaptcha('login', RemoteConfiguration.publicConfigurations);
    }

    /**
     * Whether guests' screens load the captcha. If the page was opened by a link with a secret, or the
     * settings aren't loaded yet, the captcha is loaded at the first press of a button that needs it.
     */
    get isDue(): boolean {
      return (
        this.isEnabled !== false && (this.isWanted || (this.isEnabled === true && mayLoadOutsideScripts()))
      );
    }

    /** Disables the log-in button until the required captcha has loaded. */
    get isAwaited(): boolean {
      return this.isEnabled === true && this.isDue && !this.loaded;
    }

    mount(run: Run): () => void {
      this.run = run;
      this.isBlocked = false;
      return () => {
        if (this.run === run)
          runInAction(() => {
            this.run = undefined;
          });
      };
    }

    block() {
      this.isBlocked = true;
    }

    /** For requests by guests. Waits for the settings first, up to a timeout. */
    async getForGuest(): Promise<CaptchaResult> {
      if (this.isEnabled === undefined) await withTimeout(RemoteConfiguration.getPublicConfigurations());
      return this.getRecaptcha(this.isEnabled);
    }

    /**
     * Never rejects: without a token it resolves to "EXPIRED", and shows an error unless the user closed the
     * captcha. While it's unknown whether a captcha is required, the token is optional.
     */
    async getRecaptcha(isOn: boolean | undefined): Promise<CaptchaResult> {
      if (isOn === false) return { status: '' };
      runInAction(() => {
        this.isWanted = true;
      });
      try {
        const isReady = when(() => this.loaded || (!isOn && this.isBlocked));
        await withTimeout(isReady, isOn ? CAPTCHA_TIMEOUT_MS : OPTIONAL_CAPTCHA_TIMEOUT_MS);
        const result = await this.run?.();
        if (result?.status === 'SUCCESS') return result;
        throw new Error('The captcha returned no token');
      } catch (failure) {
        console.warn('Captcha failed', failure);
        const isClosed = isDismissal(failure);
        if (!isOn && !isClosed) return { status: '' };
        if (!isClosed) ToastStore.error('Captcha.failed');
        return { status: 'EXPIRED' };
      }
    }
  },
);
