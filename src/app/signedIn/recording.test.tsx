import { act, waitFor } from '@testing-library/react';
import { describe, expect, it, vi } from 'vitest';
import { SessionRecorder } from '@/services/recorder/SessionRecorder';
import { NavigationStore } from '@/stores/NavigationStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { recordUser } from '../start/recordUser';
import { SessionRecorderRouteTag } from './SessionRecorderRouteTag';

const sandbox = useSandbox();

async function signIn(configurations: Record<string, string>) {
  UserStore.reset();
  await sandbox.signIn('owner@mivelo.test');
  Object.assign(sandbox.state.configurations, configurations);
  await Promise.all([UserStore.getUserInfo(), UserStore.getConfigurations()]);
}

describe('page URL', () => {
  it.each([
    ['["/post/","/wallet"]', '/post/5?tab=chat&hjid=1#end', '/post/5?tab=chat&hjid=200101#end'],
    ['["/post/","/wallet"]', '/search?q=post', '/search?q=post'],
    ['["/post/', '/post/5', '/post/5'],
    ['"/post/"', '/post/5', '/post/5'],
  ])('with the pages %s configured, %s becomes %s', async (pages, start, shown) => {
    await signIn({ 'frontEnd.hjid.routes': pages });
    const { currentUrl } = renderInRouter(start, <SessionRecorderRouteTag />);
    await waitFor(() => expect(currentUrl()).toBe(shown));
  });

  it('contains the id after navigation, and back navigation still works', async () => {
    await signIn({ 'frontEnd.hjid.routes': '["/post"]' });
    const { currentUrl } = renderInRouter('/home', <SessionRecorderRouteTag />);
    act(() => void NavigationStore.stack('/post/5'));
    await waitFor(() => expect(currentUrl()).toBe('/post/5?hjid=200101'));
    act(() => void NavigationStore.back());
    await waitFor(() => expect(currentUrl()).toBe('/home'));
  });
});

describe('session recording', () => {
  const spyOnIdentify = () => vi.spyOn(SessionRecorder, 'identify').mockReturnValue();

  it.each([
    [
      '1',
      false,
      [[expect.objectContaining({ id: 200101 }), expect.objectContaining({ trust: expect.any(Number) })]],
    ],
    ['1', true, [[expect.objectContaining({ id: 200101 }), {}]]],
    ['0', false, []],
  ])(
    'identifies the user only if the setting is 1: %s (service down: %s)',
    async (isOn, isDown, expectedCalls) => {
      await signIn({ 'frontEnd.hotJarIdentityEnabled': isOn });
      const path = '/mv-network/network/getUserNetworkInfo';
      if (isDown) sandbox.fault({ path, status: 500 });
      const identifySpy = spyOnIdentify();
      await recordUser();
      expect(identifySpy.mock.calls).toEqual(expectedCalls);
      expect(sandbox.requests(path)).toHaveLength(expectedCalls.length);
    },
  );

  it("doesn't identify a user who has been replaced by another one", async () => {
    await signIn({ 'frontEnd.hotJarIdentityEnabled': '1' });
    const identifySpy = spyOnIdentify();
    const recording = recordUser();
    await signIn({});
    UserStore.set('user.id', 200102);
    await recording;
    expect(identifySpy).not.toHaveBeenCalled();
  });
});
