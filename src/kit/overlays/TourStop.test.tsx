import { render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { hasBackHandler } from '@/device/backHandlers';
import TourStop from './TourStop';

afterEach(() => void vi.restoreAllMocks());

it.each([
  ['doesn’t scroll to a button in a sticky bar', 'sticky', 0],
  ['scrolls to other elements of the page', 'static', 1],
] as const)('%s', async (_, position, times) => {
  const scroll = vi.spyOn(Element.prototype, 'scrollIntoView').mockImplementation(() => undefined);
  const stop = { title: 'Join', content: 'Here', labels: { back: 'Back', next: 'Next' } };
  render(
    <>
      <div style={{ position }}>
        <button type="button" className="target">
          Join
        </button>
      </div>
      <TourStop target=".target" {...stop} onNext={() => undefined} onSkip={() => undefined} />
    </>,
  );
  await screen.findByRole('dialog');
  expect(scroll).toHaveBeenCalledTimes(times);
  // The back gesture still leaves the page.
  expect(hasBackHandler()).toBe(false);
});
