import type { Visit } from '../visit';

export class PhoneRegistration {
  constructor(readonly app: Visit) {}

  async begin(): Promise<void> {
    await this.app.sees('Set a more secure login method');
    await this.app.press('Continue');
  }

  async giveNumber(number: string): Promise<void> {
    await this.app.page.getByRole('textbox', { name: 'Phone number' }).fill(number);
    await this.app.press('Send Code');
  }

  async enterCode(code: string, button: 'Continue' | 'Verify'): Promise<void> {
    await this.app.page.getByRole('textbox', { name: 'Security code' }).fill(code);
    await this.app.press(button);
  }

  async confirm(success: string): Promise<void> {
    await this.app.page.getByRole('dialog', { name: success }).getByRole('button').click();
  }

  async choosePin(pin: string): Promise<void> {
    await this.app.sees('Choose a 4-digit PIN code');
    await enterPin(this.app, pin);
  }

  async repeatPin(pin: string): Promise<void> {
    await this.app.sees('Repeat the 4-digit PIN code');
    await enterPin(this.app, pin);
  }
}

export async function enterPin(app: Visit, pin: string): Promise<void> {
  for (const digit of pin) await app.page.getByRole('button', { name: digit, exact: true }).click();
}
