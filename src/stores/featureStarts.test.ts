import { expect, it, vi } from 'vitest';
import { firstScreen } from '@/lib/firstScreen';
import { setUserStarts, startFeatures } from './featureStarts';

it('waits for features that load after the user', async () => {
  firstScreen.markReady();
  await firstScreen.whenReady();
  const load = vi.fn();
  const started = startFeatures();
  await firstScreen.whenReady();
  setUserStarts([load]);
  await started;
  await vi.waitFor(() => expect(load).toHaveBeenCalledOnce());
});
