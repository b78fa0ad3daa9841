import { expect, it } from 'vitest';
import { matchRow } from './matchRow';

it.each([
  ['/create/disney%2B', 'disney+'],
  ['/create/a%2Fb%20c/size', 'a/b c'],
  ['/create/100%', '100%'],
])('reads from %s the parameter %s', (pathname, route) => {
  expect(matchRow({ path: '/create/:route' }, pathname)).toEqual({ route });
});
