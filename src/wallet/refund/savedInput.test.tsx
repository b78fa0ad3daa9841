import { fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import RefundModal from './RefundModal';
import { UltimatumPopup } from './UltimatumPopup';

useSandbox();
beforeEach(() => LanguageStore.init('en'));

const renderAlertTo = (group: number) =>
  render(
    <UltimatumPopup open type="WRITE_MESSAGE" sharingPostId={group} onClose={() => {}} onSkip={() => {}} />,
  );

const renderReasonFor = (walletActivityId: number) => {
  ModalStore.pending('refund', undefined, { walletActivityId });
  return render(<RefundModal />);
};

it.each([
  ['a message to the owner', renderAlertTo],
  ['a refund reason', renderReasonFor],
])('keeps %s for its own group or payment only', (_case, open) => {
  const field = () => screen.getByRole<HTMLTextAreaElement>('textbox');
  const first = open(1);
  fireEvent.change(field(), { target: { value: 'The password is wrong' } });
  first.unmount();
  const second = open(2);
  expect(field().value).toBe('');
  second.unmount();
  open(1);
  expect(field().value).toBe('The password is wrong');
});
