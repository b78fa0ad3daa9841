import { expect } from 'vitest';
import type { Visit } from '../visit';

declare const sandboxPhone: {
  change: (changes: object) => void;
  back: () => void;
  openLink: (url: string) => void;
  setConnected: (connected: boolean) => void;
};

/** The app on the sandbox's simulated phone. */
export class Phone {
  constructor(readonly app: Visit) {}

  async switchOn(): Promise<void> {
    await this.app.open('/_sandbox/phone');
  }

  async pressBack(): Promise<void> {
    await this.app.page.evaluate(() => sandboxPhone.back());
  }

  /** Opens deep links from other apps, one right after the other. */
  async openLinks(...paths: string[]): Promise<void> {
    await this.app.page.evaluate((linkPaths) => {
      for (const path of linkPaths) sandboxPhone.openLink(`https://app.mivelo.test${path}`);
    }, paths);
  }

  /** Opens a deep link during a back navigation, such as the one after closing a dialog. */
  async openLinkDuringBack(path: string): Promise<void> {
    await this.app.page.evaluate((linkPath) => {
      const { history } = window;
      const go = history.go.bind(history);
      history.go = (steps) => {
        history.go = go;
        go(steps);
        queueMicrotask(() => sandboxPhone.openLink(`https://app.mivelo.test${linkPath}`));
      };
    }, path);
  }

  async loseNetworkBriefly(): Promise<void> {
    await this.app.page.evaluate(() => sandboxPhone.setConnected(false));
    await this.app.page.getByRole('alertdialog').waitFor();
    await this.app.page.evaluate(() => sandboxPhone.setConnected(true));
  }

  /** Sets who touches the fingerprint sensor from now on. "nobody" cancels the prompt. */
  async setFingerprint(person: 'owner' | 'stranger' | 'nobody'): Promise<void> {
    await this.app.page.evaluate((touchedBy) => sandboxPhone.change({ touchedBy }), person);
  }

  async readSmsCode(): Promise<string> {
    // The request for the message may still be pending.
    const findCode = async () =>
      (await this.app.outbox()).slice(0, 1).find(({ kind }) => kind === 'sms')?.code;
    await expect.poll(findCode).toBeTruthy();
    return String(await findCode());
  }
}
