import { expect } from 'vitest';
import type { Visit } from '../visit';

declare const sandboxPhone: {
  change: (changes: object) => void;
  back: () => void;
  openLink: (url: string) => void;
  setConnected: (connected: boolean) => void;
};

/** The sandbox's phone, with the app in it. */
export class Phone {
  constructor(readonly app: Visit) {}

  async switchOn(): Promise<void> {
    await this.app.open('/_sandbox/phone');
  }

  async pressBack(): Promise<void> {
    await this.app.page.evaluate(() => sandboxPhone.back());
  }

  /** Other apps hand over links, one right after the other. */
  async openLinks(...paths: string[]): Promise<void> {
    await this.app.page.evaluate((all) => {
      for (const path of all) sandboxPhone.openLink(`https://app.mivelo.test${path}`);
    }, paths);
  }

  /** A link comes just when the browser is on its way back, as it is after a dialog has closed. */
  async openLinkInStepBack(path: string): Promise<void> {
    await this.app.page.evaluate((place) => {
      const { history } = window;
      const go = history.go.bind(history);
      history.go = (steps) => {
        history.go = go;
        go(steps);
        queueMicrotask(() => sandboxPhone.openLink(`https://app.mivelo.test${place}`));
      };
    }, path);
  }

  /** Loses the network for a moment. */
  async passThroughTunnel(): Promise<void> {
    await this.app.page.evaluate(() => sandboxPhone.setConnected(false));
    await this.app.page.getByRole('alertdialog').waitFor();
    await this.app.page.evaluate(() => sandboxPhone.setConnected(true));
  }

  /** Who touches the sensor from now on: "owner", "stranger", or "nobody", who cancels. */
  async isTouchedBy(person: 'owner' | 'stranger' | 'nobody'): Promise<void> {
    await this.app.page.evaluate((touchedBy) => sandboxPhone.change({ touchedBy }), person);
  }

  /** The code of the last text message. */
  async readMessage(): Promise<string> {
    // The press that asks for it doesn't wait for its answer.
    const code = async () => (await this.app.outbox()).slice(0, 1).find(({ kind }) => kind === 'sms')?.code;
    await expect.poll(code).toBeTruthy();
    return String(await code());
  }
}
