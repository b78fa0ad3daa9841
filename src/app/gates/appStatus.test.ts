import { beforeEach, describe, expect, it, vi } from 'vitest';
import { settings } from '@/services/settings';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { fetchAppStatus } from './appStatus';

const sandbox = useSandbox();
const path = new URL(settings.STATUS_FILE).pathname;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
});

describe('fetchAppStatus', () => {
  it.each([
    ['a normal response', { status: 200, body: { status: 'UP' } }, 'UP'],
    ['a response without a status', { status: 200, body: {} }, undefined],
    ['maintenance, even from a failing server', { status: 503, body: { status: 'DOWN' } }, 'DOWN'],
    ['an HTML error page', { status: 404, body: '<html>' }, 'ERROR'],
    ['an empty response', { status: 200, body: null }, undefined],
    ['no connection', { drop: true }, 'ERROR'],
  ])('handles %s', async (_case, fault, status) => {
    sandbox.fault({ path, ...fault });
    expect((await fetchAppStatus(settings.STATUS_FILE)).status).toBe(status);
  });

  it('times out after eight seconds', async () => {
    const timeoutSpy = vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => AbortSignal.abort());
    sandbox.fault({ path, delay: 60_000 });
    expect((await fetchAppStatus(settings.STATUS_FILE)).status).toBe('ERROR');
    expect(timeoutSpy).toHaveBeenCalledWith(8000);
  });
});
