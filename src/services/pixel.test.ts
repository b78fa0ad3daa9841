import { expect, it, vi } from 'vitest';
import { dispatchPixel, listenPixel } from './pixel';

it('calls the listeners of an event synchronously', () => {
  const trace = vi.spyOn(console, 'info').mockReturnValue();
  const listener = vi.fn();
  listenPixel('save-card', (event) => listener(event.detail));
  dispatchPixel('page-view-referral', { id: 1 });
  dispatchPixel('save-card');
  expect(listener.mock.calls).toEqual([[{ pixelName: 'save-card', data: undefined }]]);
  expect(trace).toHaveBeenCalledTimes(2);
});
