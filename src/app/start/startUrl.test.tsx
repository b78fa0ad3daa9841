import { render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { settings } from '@/services/settings';
import { AppRouter } from '../routing/AppRouter';
import { captureStartUrl, consumeStartUrl } from './startUrl';

it('adds the missing "/" after the base path', () => {
  vi.spyOn(settings, 'BASENAME', 'get').mockReturnValue('/app');
  window.history.replaceState(null, '', '/app?lang=it#top');
  captureStartUrl();
  render(<AppRouter>home</AppRouter>);
  expect(screen.queryByText('home')).toBeTruthy();
  expect(consumeStartUrl()).toBe('/?lang=it');
  expect(window.location.href).toMatch(/\/app\/\?lang=it#top$/);
});
