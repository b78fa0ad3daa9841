import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { PendingPayoutStatus } from './PendingPayoutStatus';

const euros = (value: number) => ({ value, currency: 'EUR' as const });

it.each([
  ['sending', /requesting your withdrawal of €\s4\.00/],
  ['underway', /withdrawal of €\s4\.00 is on its way/],
] as const)('shows the amount that the bank receives while the payout is %s', async (stage, message) => {
  await LanguageStore.init('en');
  render(<PendingPayoutStatus stage={stage} amount={euros(5)} arriving={euros(4)} />);
  expect(screen.getByRole('status').textContent).toMatch(message);
});
