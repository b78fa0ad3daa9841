import { expect, it, vi } from 'vitest';
import { dispatchPixel, listenPixel } from './pixel';

it('calls the listeners of an event synchronously', () => {
  const trace = vi.spyOn(console, 'info').mockReturnValue();
  const heard = vi.fn();
  listenPixel('save-card', (event) => heard(event.detail));
  dispatchPixel('page-view-referral', { id: 1 });
  dispatchPixel('save-card');
  expect(heard.mock.calls).toEqual([[{ pixelName: 'save-card', data: undefined }]]);
  expect(trace).toHaveBeenCalledTimes(2);
});
