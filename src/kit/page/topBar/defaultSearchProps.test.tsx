import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';

it.each([
  ['reload', 'true', true],
  ['reload', 'false', false],
  ['navigate', 'true', false],
])(
  'focuses the search field only when a reload has interrupted the search (%s, %s)',
  async (type, wasFocused, isFocused) => {
    vi.resetModules();
    vi.spyOn(performance, 'getEntriesByType').mockReturnValue([{ type } as PerformanceNavigationTiming]);
    localStorage.setItem('isFocused', wasFocused);
    const { MobileHeader } = await import('./MobileHeader');
    const header = <MobileHeader showSearch navigateToUrl={vi.fn()} />;

    const first = render(header);
    expect(document.activeElement === screen.getByRole('searchbox')).toBe(isFocused);
    first.unmount();
    // The search field of the next page doesn't open the keyboard.
    render(header);
    expect(document.activeElement).toBe(document.body);
  },
);
