import { screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { PostStore } from '@/groups/PostStore';
import { LanguageStore } from '@/i18n/LanguageStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { CheckoutStore } from '../CheckoutStore';
import RelationStep from './RelationStep';

const sandbox = useSandbox();

it('begins anew with each group, and is never further than there are steps', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('visitor@mivelo.test');
  await UserStore.init();
  await PostStore.open('400101');
  // So far the user has come with another group.
  PostStore.set('step', 'PAYMENT');
  expect([CheckoutStore.stepNumber, CheckoutStore.stepCount]).toEqual([2, 2]);
  renderInRouter('/post/400101/checkout', <RelationStep id="400101" />);
  await screen.findByRole('button', { name: /Send the request/i });
  await waitFor(() => expect(CheckoutStore.stepNumber).toBe(1));
});
