import { expect, it, vi } from 'vitest';
import { settings } from '@/services/settings';
import { openExternal } from './openExternal';

it.each([
  ['https://shop.example/?a=b', true],
  [settings.PUBLIC_SITE, true],
  ['/500.html', true],
  ['http://shop.example/', false],
  ['//shop.example/', false],
  ['javascript:alert(1)//https://x', false],
  ['data:text/html,<script>alert(1)</script>', false],
  [`blob:${window.location.origin}/0c1c4a5e`, false],
])('opens %s: %s', (url, isSafe) => {
  const assign = vi.spyOn(window.location, 'assign').mockReturnValue();
  expect(openExternal(url)).toBe(isSafe);
  expect(assign).toHaveBeenCalledTimes(Number(isSafe));
});
