import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LateContent } from './LateContent';

const renderLateContent = () => {
  const page = (
    <>
      <LateContent openedAt={-1000}>
        <p>Late</p>
      </LateContent>
      <button type="button">Pay</button>
    </>
  );
  return render(page).getByText('Late').parentElement as HTMLElement;
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('innerHeight', 800);
  vi.spyOn(Element.prototype, 'getClientRects').mockReturnValue([{}] as never);
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue({ top: 300, height: 50 } as DOMRect);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('shows the content once the user is idle', async () => {
  const container = renderLateContent();
  expect(container.hidden).toBe(true);
  for (let moves = 0; moves < 5; moves += 1) {
    await vi.advanceTimersByTimeAsync(1000);
    window.dispatchEvent(new Event('pointermove'));
  }
  expect(container.hidden).toBe(true);
  await act(() => vi.advanceTimersByTimeAsync(3000));
  expect(container.hidden).toBe(false);
});
