import { act, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { ConfigurationGate } from './ConfigurationGate';
import { useConfiguration } from './useConfiguration';
import { useConfigurationFlag } from './useConfigurationFlag';

const PATH = '/mv-ums/ums/getConfigurations';
const sandbox = useSandbox();

beforeEach(async () => {
  UserStore.reset();
  await sandbox.signIn('owner@mivelo.test');
  Object.assign(sandbox.state.configurations, {
    on: '0.5',
    off: '0',
    word: 'true',
    empty: '',
    list: '["a"]',
    broken: '[',
  });
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <MVCacheConfig provider={() => new Map()}>{children}</MVCacheConfig>
);

describe('remote settings', () => {
  it.each([
    ['on', false, true],
    ['off', true, false],
    ['word', true, false],
    ['empty', true, true],
    ['missing', true, true],
  ])('for the key "%s" and the default %s are %s', async (key, fallback, isOn) => {
    await UserStore.getConfigurations();
    const { result } = renderHook(() => useConfigurationFlag(key, fallback), { wrapper });
    expect(result.current).toBe(isOn);
  });

  it('fall back to the default when the JSON is invalid, and log the error once', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    const fallback = ['default'];
    await UserStore.getConfigurations();
    const parse = (text: string) => JSON.parse(text);
    const renderSetting = (key: string) =>
      renderHook(() => useConfiguration(key, parse, fallback), { wrapper });
    expect(renderSetting('list').result.current).toEqual(['a']);
    expect(renderSetting('missing').result.current).toBe(fallback);
    expect(log).not.toHaveBeenCalled();
    const broken = renderSetting('broken');
    broken.rerender();
    expect(broken.result.current).toBe(fallback);
    expect(log).toHaveBeenCalledOnce();
  });

  it('that load late update the screen without another request', async () => {
    render(
      <ConfigurationGate configKey="off" defaultValue fallback="closed">
        open
      </ConfigurationGate>,
      { wrapper },
    );
    expect(screen.getByText('open')).toBeTruthy();
    await act(UserStore.getConfigurations);
    await waitFor(() => expect(screen.getByText('closed')).toBeTruthy());
    expect(sandbox.requests(PATH)).toHaveLength(1);
  });
});
