import { expect, it } from 'vitest';
import { CardStore } from '@/card/CardStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { removeCard } from './removeCard';

const sandbox = useSandbox();

const RITA = 200109;

it('removes the card that was named, and asks anew about one that has taken its place', async () => {
  const cards = () => Object.values(sandbox.state.cards).map(({ last4 }) => last4);
  const card = { brand: 'visa', last4: '4242', expMonth: 2, expYear: 2030, owner: 'Rita Monti' };
  sandbox.state.cards = { [RITA]: { ...card } };
  await sandbox.signIn('coupons@mivelo.test');
  await CardStore.get();
  removeCard();
  const asked = () => ModalStore.dialog.inject.description;
  expect(asked()).toEqual(['•••• 4242 (2 / 2030)']);

  Object.assign(sandbox.state.cards[RITA] ?? {}, { last4: '4444' });
  await ModalStore.dialog.onPress();
  expect([asked(), ToastStore.hint]).toEqual([['•••• 4444 (2 / 2030)'], 'Info.DialogModal.changed']);
  expect(cards()).toEqual(['4444']);
  await ModalStore.dialog.onPress();
  expect([cards(), ToastStore.hint]).toEqual([[], 'Success.CreditCard.remove']);

  // In another tab it is removed already.
  sandbox.state.cards = { [RITA]: card };
  await CardStore.get();
  removeCard();
  sandbox.state.cards = {};
  await ModalStore.dialog.onPress();
  expect([ModalStore.dialog.radix, ToastStore.hint]).toEqual(['', 'Info.DialogModal.changed']);
});
