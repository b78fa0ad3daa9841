import type { Visit } from '../visit';

declare const sandboxPhone: {
  change: (changes: object) => void;
  back: () => void;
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
    const [message] = await this.app.outbox();
    if (message?.kind !== 'sms' || !message.code) throw new Error('No code has come');
    return message.code;
  }
}
