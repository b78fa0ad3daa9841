import { runInAction, when } from 'mobx';
import { isDismissal } from '@/device/social/isDismissal';
import { BaseStore, createInstance } from '@/lib/BaseStore';
import { withTimeout } from '@/lib/withTimeout';
import { type CaptchaResult, needsCaptcha } from '@/services/captcha';
import { ToastStore } from '../ToastStore';
import { RemoteConfiguration } from '../user/RemoteConfiguration';

type Run = () => Promise<CaptchaResult>;

/** How long a press waits for a captcha that is still loading. */
const PATIENCE_MS = 10_000;
/** The same where it may not be needed. */
const SHORT_PATIENCE_MS = 3000;

/** The captcha of the screen that is open. Whoever sends a guarded request asks here for its token. */
export const recaptcha = createInstance(
  class Recaptcha extends BaseStore {
    static override readonly byReference = ['run'];

    private run: Run | undefined = undefined;
    /** The captcha can't be loaded, perhaps because something in the browser keeps it out. */
    isBlocked = false;

    /** Somebody has pressed what needs a captcha. */
    private isWanted = false;

    /** False until the screen's captcha can be run. */
    get loaded(): boolean {
      return this.run !== undefined;
    }

    /** Whether guests have to pass a captcha to log in or sign up; undefined while nobody knows. */
    get isEnabled(): boolean | undefined {
      return needsCaptcha('login', RemoteConfiguration.publicConfigurations);
    }

    /**
     * Whether guests' screens show a captcha. Where outside scripts may not load, or nobody knows whether it is needed, it
     * comes with the press.
     */
    get isDue(): boolean {
      return (
        this.isEnabled !== false && (this.isWanted || (this.isEnabled === true && mayLoadOutsideScripts()))
      );
    }

    /** Nobody gets on before the captcha has come. */
    get isAwaited(): boolean {
      return this.isEnabled === true && this.isDue && !this.loaded;
    }

    /** Takes over the captcha that a screen shows; gives the way to take it back. */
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

    /** For what guests send. Who presses before the settings are there waits for them, but for none that hang. */
    async getForGuest(): Promise<CaptchaResult> {
      if (this.isEnabled === undefined) await withTimeout(RemoteConfiguration.getPublicConfigurations());
      return this.getRecaptcha(this.isEnabled);
    }

    /**
     * Never fails: without a token, for whatever reason, the answer is "EXPIRED" and the user can press again. Who hasn't
     * closed the captcha is told why. While nobody knows whether one is wanted, a token goes along if there is one.
     */
    async getRecaptcha(isOn: boolean | undefined): Promise<CaptchaResult> {
      if (isOn === false) return { status: '' };
      runInAction(() => {
        this.isWanted = true;
      });
      try {
        const isReady = when(() => this.loaded || (!isOn && this.isBlocked));
        await withTimeout(isReady, isOn ? PATIENCE_MS : SHORT_PATIENCE_MS);
        const result = await this.run?.();
        if (result?.status === 'SUCCESS') return result;
        throw new Error('The captcha gave no token');
      } catch (failure) {
        console.warn('The captcha was not passed', failure);
        const isClosed = isDismissal(failure);
        if (!isOn && !isClosed) return { status: '' };
        if (!isClosed) ToastStore.error('Captcha.failed');
        return { status: 'EXPIRED' };
      }
    }
  },
);
