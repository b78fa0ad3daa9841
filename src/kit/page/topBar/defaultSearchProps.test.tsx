import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';

it.each([
  ['reload', 'true', true],
  ['reload', 'false', false],
  ['navigate', 'true', false],
])('goes on with a search after a reload alone (%s, %s)', async (type, kept, isGoingOn) => {
  vi.resetModules();
  vi.spyOn(performance, 'getEntriesByType').mockReturnValue([{ type } as PerformanceNavigationTiming]);
  localStorage.setItem('isFocused', kept);
  const { MobileHeader } = await import('./MobileHeader');
  const header = <MobileHeader showSearch navigateToUrl={vi.fn()} />;

  const first = render(header);
  expect(document.activeElement === screen.getByRole('searchbox')).toBe(isGoingOn);
  first.unmount();
  // Whoever goes on to another page doesn't get the keyboard there.
  render(header);
  expect(document.activeElement).toBe(document.body);
});
