import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { moneyStoryIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import PostMoreModal from './PostMoreModal';

const sandbox = useSandbox();

it('says which refund was taken back to whoever has another group open by then', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('history@mivelo.test');
  await PostStore.open(moneyStoryIds.refundPending);
  const { title } = PostStore.post;
  ModalStore.pending('postMore');
  render(<PostMoreModal />);
  sandbox.fault({ path: '/mv-financial/financial/cancelRefund', delay: 500 });
  fireEvent.click(await screen.findByRole('button', { name: 'Cancel refund' }));
  ModalStore.idle('postMore');
  await PostStore.open(moneyStoryIds.mayAskRefund);
  await waitFor(() => expect(ToastStore.about).toBe(title), { timeout: 3000 });
  expect(ToastStore.hint).toBe('Success.RefundStore.cancelRefund');
});
