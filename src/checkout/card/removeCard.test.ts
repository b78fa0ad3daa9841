import { beforeEach, expect, it } from 'vitest';
import { CardStore } from '@/card/CardStore';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { removeCard } from './removeCard';

const sandbox = useSandbox();

const RITA = 200109;
const DETACH = '/mv-financial/financial/detachCard';
const FIND = '/mv-financial/financial/findCard';

const cards = () => Object.values(sandbox.state.cards).map(({ last4 }) => last4);

beforeEach(async () => {
  sandbox.state.cards = {
    [RITA]: { brand: 'visa', last4: '4242', expMonth: 2, expYear: 2030, owner: 'Rita Monti' },
  };
  await sandbox.signIn('coupons@mivelo.test');
  await CardStore.get();
  removeCard();
});

it('removes the card shown in the dialog, and keeps it if the request fails', async () => {
  expect(ModalStore.dialog.inject.description).toEqual(['•••• 4242 (2 / 2030)']);
  sandbox.fault({ path: DETACH, status: 503 });
  await ModalStore.dialog.onPress();
  expect([cards(), CardStore.isSaved]).toEqual([['4242'], true]);

  sandbox.fault({ path: DETACH, lose: true });
  await ModalStore.dialog.onPress();
  expect([cards(), ToastStore.hint]).toEqual([[], 'Success.CreditCard.remove']);
});

it("doesn't remove a card that has replaced the one in the dialog", async () => {
  Object.assign(sandbox.state.cards[RITA] ?? {}, { last4: '4444' });
  await ModalStore.dialog.onPress();
  expect([cards(), CardStore.card?.last4, ToastStore.hint]).toEqual([
    ['4444'],
    '4444',
    'Info.PostPayment.cardChanged',
  ]);
});

it("removes the card even if it can't be checked for changes", async () => {
  sandbox.fault({ path: FIND, status: 503 });
  await ModalStore.dialog.onPress();
  expect([cards(), ToastStore.hint]).toEqual([[], 'Success.CreditCard.remove']);
});
