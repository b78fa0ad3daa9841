import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../../sandbox/testing/useSandbox';
import { PostStore } from '../../PostStore';
import ChatPostModal from './ChatPostModal';

const sandbox = useSandbox();

it.each([
  ['visitor', 'joined', /been accepted.*\s.*JOIN THE GROUP/],
  ['member', 'pending', /been accepted into the group\.$/],
  ['member', 'toPay', /as soon as your share is paid/],
] as const)('tells a %s of the group "%s" what gives access to the chat', async (person, group, text) => {
  await LanguageStore.init('en');
  await sandbox.signIn(`${person}@mivelo.test`);
  await UserStore.init();
  await PostStore.open(storyIds[group]);
  ModalStore.pending('chatPost');
  render(<ChatPostModal />);
  expect((await screen.findByText(/You can write/)).textContent).toMatch(text);
});
