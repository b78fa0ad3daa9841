import { act, render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { createMouseEvent } from '@/kit/overlays/testing/press';
import { sleep } from '@/lib/sleep';
import { NotificationType } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { storyIds } from '../../../sandbox/seeds/storyIds';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { PostStore } from '../PostStore';
import { PostMembers } from './PostMembers';

const sandbox = useSandbox();

it.each<[string, () => void]>([
  [
    'one above has just left',
    () =>
      PostStore.set(
        'joiners',
        PostStore.joiners.filter((_, index) => index !== 1),
      ),
  ],
  [
    'the first request to join has just shown a banner',
    () => {
      const data = { sharingPostId: storyIds.joined };
      NotificationStore.requests.set('data', [{ id: 1, type: NotificationType.JOIN_REQUEST, data }]);
    },
  ],
])('ignores a click on "Remove" that hits another member, as %s', async (_case, change) => {
  await LanguageStore.init('en');
  await sandbox.signIn('owner@mivelo.test');
  await PostStore.open(String(storyIds.joined));
  render(<PostMembers />);
  const buttons = await screen.findAllByRole('button', { name: /^Remove/ });
  await sleep(450);
  act(change);
  const tap = ['pointerdown', 'click'].map((type) =>
    buttons[1]?.dispatchEvent(createMouseEvent(type, 100, 1)),
  );
  expect(tap).toEqual([false, false]);
});
