import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LateArrival } from './LateArrival';

const HEIGHT = 800;

/** What stands below is in sight, on a page of this height. */
const arrive = (pageHeight: number) => {
  vi.spyOn(document.documentElement, 'scrollHeight', 'get').mockReturnValue(pageHeight);
  const page = (
    <>
      <LateArrival openedAt={-1000}>
        <p>Late</p>
      </LateArrival>
      <button type="button">Pay</button>
    </>
  );
  return render(page).getByText('Late').parentElement as HTMLElement;
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('innerHeight', HEIGHT);
  vi.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as never);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue({ top: 300, height: 50 } as DOMRect);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('shows on a page that fits the window, once nobody moves or presses anything', async () => {
  const place = arrive(HEIGHT);
  expect(place.hidden).toBe(true);
  for (let moves = 0; moves < 5; moves += 1) {
    await vi.advanceTimersByTimeAsync(1000);
    window.dispatchEvent(new Event('pointermove'));
  }
  expect(place.hidden).toBe(true);
  await act(() => vi.advanceTimersByTimeAsync(3000));
  expect(place.hidden).toBe(false);
});

it('moves nothing in sight where scrolling can make way for it', async () => {
  const place = arrive(HEIGHT * 3);
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  expect(place.hidden).toBe(true);
});
