import { fireEvent, waitFor } from '@testing-library/dom';

/**
 * An input of the payment provider, which is in an iframe and therefore out of reach of Testing Library's
 * queries.
 */
export const findPaymentInput = (name: 'Card number' | 'Expiry date' | 'Security code' | 'IBAN') =>
  waitFor(() => {
    const inputs = [...document.querySelectorAll('iframe')].map((frame) =>
      frame.contentDocument?.querySelector<HTMLInputElement>(`[aria-label="${name}"][placeholder]`),
    );
    const input = inputs.find(Boolean);
    if (!input) throw new Error(`The payment provider shows no field "${name}"`);
    return input;
  });

export async function typeCard(number = '4242424242424242', expiry = '1131', code = '123'): Promise<void> {
  fireEvent.input(await findPaymentInput('Card number'), { target: { value: number } });
  fireEvent.input(await findPaymentInput('Expiry date'), { target: { value: expiry } });
  fireEvent.input(await findPaymentInput('Security code'), { target: { value: code } });
}

/** Presses a button in the bank's window, which asks for consent to a payment. */
export async function answerBank(answer: 'Confirm' | 'Refuse'): Promise<void> {
  const button = await waitFor(() => {
    const page = document.querySelector<HTMLIFrameElement>(
      'iframe[title="Your bank\'s window"]',
    )?.contentDocument;
    const bankButton = [...(page?.querySelectorAll('button') ?? [])].find(
      (one) => one.textContent === answer,
    );
    if (!bankButton?.onclick) throw new Error('No bank confirmation is open');
    return bankButton;
  });
  button.click();
}
