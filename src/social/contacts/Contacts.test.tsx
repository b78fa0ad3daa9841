import { act, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { createMouseEvent } from '@/kit/overlays/testing/press';
import { sleep } from '@/lib/sleep';
import { ContactStore } from '@/stores/contacts/ContactStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import Contacts from './Contacts';

const sandbox = useSandbox();

it('ignores a click on "Accept" that hits another person, as a new request has just moved the rows', async () => {
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  renderInRouter('/social', <Contacts />);
  const findAccept = () => screen.findAllByRole('button', { name: /^Accept/ });
  const [aimedAt] = await findAccept();
  await sleep(450);
  const { requests } = ContactStore.preview;
  const newcomer = { userId: 900_001, name: 'New', surname: 'Person' };
  act(() => ContactStore.set('preview.requests.items', [newcomer, ...requests.items]));
  expect((await findAccept())[1]).toBe(aimedAt);
  const tap = ['pointerdown', 'click'].map((type) => aimedAt?.dispatchEvent(createMouseEvent(type, 100, 1)));
  expect(tap).toEqual([false, false]);
});
