import { screen } from '@testing-library/react';
import { beforeAll, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { useSandbox } from '../../../../sandbox/testing/useSandbox';
import ReferralPage from './ReferralPage';

const sandbox = useSandbox();
const PAGE = '/mv-retention/retention/referral_promo/referralPage';
const euros = (value: number) => ({ value, currency: 'EUR' });

beforeAll(() => LanguageStore.init('en'));

it.each([
  ['the code only', {}, 'Spread the word and earn money!', undefined],
  [
    'no total',
    { promoAmount: euros(4), maxActivations: 5 },
    'Spread the word and earn up to € 20.00',
    '€ 4.00',
  ],
  [
    'a reward of zero',
    { promoAmount: euros(0), maxPromoBalance: euros(30) },
    'Spread the word and earn up to € 30.00',
    '€ 0.00',
  ],
  [
    'a reward that was earned as often as possible',
    { promoAmount: euros(4), maxActivations: 5, activatedUsers: 5 },
    'Spread the word and earn up to € 20.00',
    undefined,
  ],
])('shows the user’s code if the service returns %s', async (_case, known, title, reward) => {
  await sandbox.signIn('inviter@mivelo.test');
  sandbox.fault({ path: PAGE, status: 200, body: { code: 'ANA-1', ...known } });
  renderInRouter('/referral', <ReferralPage />);
  expect(await screen.findByLabelText('Your code')).toHaveProperty('value', 'ANA-1');
  const [heading] = screen.getAllByRole('heading');
  expect(heading?.textContent).toBe(title.replace('€ ', '€\u00a0'));
  expect(screen.queryByText(/^You'll receive/)?.querySelector('b')?.textContent).toBe(
    reward?.replace(' ', '\u00a0'),
  );
});
