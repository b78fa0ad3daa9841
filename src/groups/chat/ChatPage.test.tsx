import { screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import ChatDetails from './ChatDetails';
import ChatPage from './ChatPage';

const sandbox = useSandbox();

it.each([
  ['the chat', '/chat', ChatPage],
  ['its details', '/chat/details', ChatDetails],
])(
  'keeps the URL of %s during an outage, and loads the page once the service responds',
  async (_description, subpath, Page) => {
    setScreenWidth(390);
    PostStore.reset();
    await LanguageStore.init('en');
    await sandbox.signIn('member@mivelo.test');
    await UserStore.getUserInfo();
    sandbox.fault({ path: '/mv-network/*', status: 503, times: 99 });
    const id = String(storyIds.joined);
    const path = `/post/${id}${subpath}`;
    window.history.replaceState(null, '', path);
    const view = renderInRouter(path, <Page id={id} />);
    await screen.findByRole('button', { name: 'Try again' });
    expect(view.currentUrl()).toBe(path);
    sandbox.state.faults = [];
    await vi.waitFor(() => {
      window.dispatchEvent(new Event('online'));
      expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
      expect(String(PostStore.id)).toBe(id);
    });
    expect(view.currentUrl()).toBe(path);
  },
);
