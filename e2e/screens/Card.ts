import type { FrameLocator, Page } from 'playwright-core';

/** The payment provider's iframes: the card fields and the bank's confirmation. */
export class Card {
  constructor(private readonly page: Page) {}

  private frame(title: string): FrameLocator {
    return this.page.frameLocator(`iframe[title="${title}"]`);
  }

  async type(number = '4242424242424242', expiry = '1131', code = '123'): Promise<void> {
    await this.frame('Secure card number input frame').getByLabel('Card number').fill(number);
    await this.frame('Secure expiration date input frame').getByLabel('Expiry date').fill(expiry);
    await this.frame('Secure CVC input frame').getByLabel('Security code').fill(code);
  }

  async isAtBank(): Promise<void> {
    await this.frame("Your bank's window").getByRole('button', { name: 'Confirm' }).waitFor();
  }

  async answerBank(answer: 'Confirm' | 'Refuse'): Promise<void> {
    await this.frame("Your bank's window").getByRole('button', { name: answer }).click();
  }
}
