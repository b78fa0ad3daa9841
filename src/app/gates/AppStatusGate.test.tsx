import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { settings } from '@/services/settings';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { AppStatusGate } from './AppStatusGate';

const sandbox = useSandbox();
const path = new URL(settings.STATUS_FILE).pathname;

it('starts the app in a hidden tab, and checks again only once the tab is visible', async () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  render(<AppStatusGate>the app</AppStatusGate>);
  await screen.findByText('the app');
  now.mockReturnValue(9000);
  window.dispatchEvent(new Event('online'));
  expect(sandbox.requests(path)).toHaveLength(1);
  hidden.mockReturnValue(false);
  window.dispatchEvent(new Event('visibilitychange'));
  await vi.waitFor(() => expect(sandbox.requests(path)).toHaveLength(2));
});
