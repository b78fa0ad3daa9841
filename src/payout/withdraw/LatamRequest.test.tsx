import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { WalletStore } from '@/stores/money/WalletStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import LatamRequest from './LatamRequest';

const sandbox = useSandbox();

it('locks the country during the request, which contains the one at the press', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  await UserStore.getUserInfo();
  UserStore.set('user.marketCountry', 'MX');
  await WalletStore.getBalance();
  renderInRouter('/withdraw/latam', <LatamRequest />);
  const field = await screen.findByRole('textbox');
  fireEvent.change(field, { target: { value: 'Mexico' } });
  sandbox.fault({ path: '/mv-ums/ums/getUserOnboarding', delay: 50 });
  fireEvent.click(screen.getByRole('button', { name: 'SEND REQUEST' }));
  await waitFor(() => expect(field.closest('[inert]')).toBeTruthy());
  await waitFor(() => expect(UserStore.hasSentLatamRequest).toBe(true));
});
