import { render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ModalStore } from '@/stores/ModalStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { RouteErrorBoundary } from './RouteErrorBoundary';
import { ServerError } from './ServerError';

const sandbox = useSandbox();

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  window.history.replaceState(null, '', '/post/7/summary?token=secret&x=1');
});

afterEach(() => {
  window.history.replaceState(null, '', '/');
  ModalStore.reset();
});

function BrokenScreen({ thrown }: { thrown: unknown }): never {
  throw thrown;
}

function crashWith(thrown: unknown) {
  render(
    <RouteErrorBoundary fallback={<ServerError />}>
      <BrokenScreen thrown={thrown} />
    </RouteErrorBoundary>,
  );
}

async function findErrorReport() {
  const [request] = await waitFor(() => {
    const requests = sandbox.requests('/mv-feedback/feedback/client/saveLog');
    expect(requests).toHaveLength(1);
    return requests;
  });
  return Object(request).body;
}

describe('crashed screen', () => {
  it('is reported without the secrets in its URL, and shows an error message', async () => {
    crashWith(new Error('boom'));
    expect(await findErrorReport()).toMatchObject({
      userId: null,
      message: 'boom',
      raw: '{}',
      source: 'error-boundary',
      path: 'http://localhost:4200/post/7/summary?token=***&x=1',
    });
    expect(screen.getByRole('alertdialog')).toBeTruthy();
    expect(ModalStore.isPending('version')).toBe(false);
  });

  it('offers the newer version, if there is one', async () => {
    vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"version":"9"}'));
    crashWith(new Error('boom'));
    await waitFor(() => expect(ModalStore.isPending('version')).toBe(true));
  });

  it("is reported even if the thrown value can't be serialized", async () => {
    const cyclic: Record<string, unknown> = { message: 'round and round' };
    cyclic.self = cyclic;
    crashWith(cyclic);
    expect(await findErrorReport()).toMatchObject({ message: 'round and round', raw: '{}' });
  });
});
