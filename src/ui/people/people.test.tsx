import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { sleep } from '@/lib/sleep';
import { NavigationStore } from '@/stores/NavigationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { VerifiedUsersStore } from '@/stores/VerifiedUsersStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { RoundIconButton } from '../buttons/RoundIconButton';
import { CounterBadge } from '../text/CounterBadge';
import { ProfileAvatar } from './ProfileAvatar';
import { UserVerifiedBadge } from './UserVerifiedBadge';

const sandbox = useSandbox();
const [OWNER, MEMBER, VISITOR] = [200101, 200102, 200103] as const;

beforeEach(() => LanguageStore.init('en'));
afterEach(() => {
  UserStore.reset();
  NavigationStore.reset();
  VerifiedUsersStore.verifiedUsers.clear();
});

const requestedIds = () => sandbox.requests('/mv-financial/financial/verified').map(({ body }) => body);
const badgeLabels = () => screen.queryAllByRole('img').map((shield) => shield.getAttribute('aria-label'));

describe('UserVerifiedBadge', () => {
  it('batches the requests of all badges, and skips users known to be verified', async () => {
    await sandbox.signIn('owner@mivelo.test');
    UserStore.set('user.id', OWNER);
    render(
      <>
        <UserVerifiedBadge userId={VISITOR} />
        <UserVerifiedBadge userId={OWNER} />
        <UserVerifiedBadge userId={MEMBER} />
        <UserVerifiedBadge userId={VISITOR} />
      </>,
    );
    await vi.waitFor(() =>
      expect(badgeLabels()).toEqual([
        'You have successfully verified an identity document',
        'This user has successfully verified an identity document',
      ]),
    );
    expect(requestedIds()).toEqual([[VISITOR, OWNER, MEMBER]]);

    cleanup();
    render(<UserVerifiedBadge userId={MEMBER} />);
    expect(badgeLabels()).toHaveLength(1);
    await sleep(250);
    expect(requestedIds()).toHaveLength(1);
  });

  it('renders nothing after a failed request, and retries with the next badge', async () => {
    await sandbox.signIn('owner@mivelo.test');
    sandbox.fault({ path: '/mv-financial/financial/verified', status: 500, times: 1 });
    await VerifiedUsersStore.load([MEMBER]);
    expect(VerifiedUsersStore.isUserVerified(MEMBER)).toBeUndefined();
    render(<UserVerifiedBadge userId={MEMBER} />);
    await vi.waitFor(() => expect(badgeLabels()).toHaveLength(1));
  });
});

describe('ProfileAvatar', () => {
  it('runs its callback and then opens the profile; the current user’s picture isn’t clickable', () => {
    UserStore.set('user.id', OWNER);
    const callback = vi.fn();
    const { currentUrl } = renderInRouter(
      '/home',
      <>
        <ProfileAvatar
          id={MEMBER}
          size={40}
          aria-label="Marco"
          onPress={() => callback(NavigationStore.history.at(-1))}
        />
        <ProfileAvatar id={OWNER} size={40} aria-label="me" />
      </>,
    );
    fireEvent.click(screen.getByRole('button', { name: 'Marco' }));
    expect(callback).toHaveBeenCalledWith('/home');
    expect(currentUrl()).toBe(`/profile/${MEMBER}`);
    expect(screen.queryByRole('button', { name: 'me' })).toBeNull();
  });

  it.each([
    [true, 'true'],
    [false, 'false'],
    [undefined, undefined],
  ])('shows the status dot for online=%s', (online, dot) => {
    render(<ProfileAvatar size={40} online={online} />);
    expect(document.querySelector<HTMLElement>('.ProfileAvatar--dot')?.dataset.online).toBe(dot);
  });
});

it('ignores clicks on a round button while its action is pending', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  let fail = () => {};
  const press = vi.fn(() => new Promise((_, reject) => (fail = () => reject(new Error('refused')))));
  render(<RoundIconButton aria-label="Accept" onPress={press} />);
  const button = screen.getByRole('button', { name: 'Accept' });
  fireEvent.click(button);
  fireEvent.click(button);
  expect([press.mock.calls.length, button.getAttribute('aria-busy')]).toEqual([1, 'true']);
  await act(async () => fail());
  fireEvent.click(button);
  expect(press).toHaveBeenCalledTimes(2);
});

it.each([
  [0, ''],
  [7, '7'],
  [99, '99'],
  [250, '99'],
  ['7', ''],
  [undefined, ''],
])('shows the counter %j as "%s"', (value, text) => {
  const { container } = render(<CounterBadge value={value} />);
  expect(container.textContent).toBe(text);
});
