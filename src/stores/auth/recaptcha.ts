import { runInAction, when } from 'mobx';
import { isDismissal } from '@/device/social/isDismissal';
import { BaseStore, createInstance } from '@/lib/BaseStore';
import { inTime } from '@/lib/inTime';
import { type CaptchaResult, needsCaptcha } from '@/services/captcha';
import { ToastStore } from '../ToastStore';
import { RemoteConfiguration } from '../user/RemoteConfiguration';

type Run = () => Promise<CaptchaResult>;

/** How long a press waits for a captcha that is still loading. */
const PATIENCE_MS = 10_000;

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

    /** Whether guests' screens show a captcha. Where outside scripts may not load, it comes with the press that needs it. */
    get isDue(): boolean {
      return Boolean(this.isEnabled) && (this.isWanted || mayLoadOutsideScripts());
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

    /**
     * Never fails: without a token, for whatever reason, the answer is "EXPIRED" and the user can press again. Who hasn't
     * closed the captcha is told why.
     */
    async getRecaptcha(isOn: boolean | undefined): Promise<CaptchaResult> {
      if (isOn === undefined) {
        // Undefined when somebody else has asked meanwhile: that answer counts then.
        const isAnswered = await RemoteConfiguration.getPublicConfigurations();
        if (isAnswered !== false) return this.getRecaptcha(this.isEnabled);
        // Without the captcha that it may want, the service would call a right password wrong.
        ToastStore.error('Captcha.failed');
        return { status: 'EXPIRED' };
      }
      if (!isOn) return { status: '' };
      runInAction(() => {
        this.isWanted = true;
      });
      try {
        const isReady = when(() => this.loaded);
        await inTime(isReady, PATIENCE_MS);
        const result = await this.run?.();
        if (result?.status === 'SUCCESS') return result;
        throw new Error('The captcha gave no token');
      } catch (failure) {
        console.warn('The captcha was not passed', failure);
        if (!isDismissal(failure)) ToastStore.error('Captcha.failed');
        return { status: 'EXPIRED' };
      }
    }
  },
);
