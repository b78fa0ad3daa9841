import { when } from 'mobx';
import { BaseStore, createInstance } from '@/services/BaseStore';
import { type CaptchaResult, needsCaptcha } from '@/services/captcha';
import { inTime } from '@/services/inTime';
import { UserStore } from './UserStore';

type Run = () => Promise<CaptchaResult>;

/** How long a press waits for a captcha that is still loading. */
const PATIENCE_MS = 10_000;

/** The captcha of the screen that is open. Whoever sends a guarded request asks here for its token. */
export const recaptcha = createInstance(
  class Recaptcha extends BaseStore {
    static override readonly byReference = ['run'];

    private run: Run | undefined = undefined;

    /** False until the screen's captcha can be run. */
    get loaded(): boolean {
      return this.run !== undefined;
    }

    /** Whether guests have to pass a captcha to log in or sign up. */
    get isEnabled(): boolean {
      return needsCaptcha('login', UserStore.publicConfigurations);
    }

    /** Takes over the captcha that a screen shows; gives the way to take it back. */
    mount(run: Run): () => void {
      this.run = run;
      return () => {
        if (this.run === run) this.set('run', undefined);
      };
    }

    /** Never fails: without a token, for whatever reason, the answer is "EXPIRED" and the user can press again. */
    async getRecaptcha(isOn: boolean): Promise<CaptchaResult> {
      if (!isOn) return { status: '' };
      try {
        const isReady = when(() => this.loaded);
        await inTime(isReady, PATIENCE_MS);
        return (await this.run?.()) ?? { status: 'EXPIRED' };
      } catch (failure) {
        console.warn('The captcha was not passed', failure);
        return { status: 'EXPIRED' };
      }
    }
  },
);
