import { expect, it } from 'vitest';
import { authPathFor } from './authPathFor';
import { toWebUrl } from './preview/toWebUrl';

it.each([
  ['/social', '/login?redirect=/social'],
  ['/search?q=a&b=c#d', '/login?redirect=/search%3Fq%3Da%26b%3Dc%23d'],
  ['https://example.org/x', '/login'],
  ['//example.org/x', '/login'],
  ['/\\example.org', '/login'],
  ['', '/login'],
])('the login path for %j is %s', (targetUrl, loginPath) => {
  expect(authPathFor('/login', targetUrl)).toBe(loginPath);
});

it.each([
  ['www.netflix.com', 'https://www.netflix.com'],
  ['example.org:8080/x', 'https://example.org:8080/x'],
  ['//example.org', 'https://example.org'],
  ['HTTP://example.org', 'HTTP://example.org'],
  ['javascript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['not an address', undefined],
])('the web URL for the link %j is %s', (link, url) => {
  expect(toWebUrl(link)).toBe(url);
});
