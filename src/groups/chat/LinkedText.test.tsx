import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { LinkedText } from './LinkedText';

it.each([
  // Reads "https://app.mivelo.test/login/tset.live//:sptth" if the text after the first character is reversed.
  [
    '\u202ehttps://evil.test/nigol/tset.olevim.ppa//:sptth',
    'https://evil.test/nigol/tset.olevim.ppa//:sptth',
  ],
  ['https://\u202ex@evil.test/nigol/tset.olevim.ppa', 'https://x@evil.test/nigol/tset.olevim.ppa'],
])('shows where a link leads, even if a character reverses the text', (message, address) => {
  const { container } = render(<LinkedText>{message}</LinkedText>);
  expect(screen.getByRole('link').getAttribute('href')).toBe(address);
  expect(container.textContent).toBe(address);
});

it.each([
  'Join “https://family.test/join/a_b-1?x=1”.',
  'Join<https://family.test/join/a_b-1?x=1>now',
  'https://family.test/join/a_b-1?x=1👍🏽',
  'https://family.test/join/a_b-1?x=1‼️',
  'https://family.test/join/a_b-1?x=1\u200b (today)',
  '(«https://family.test/join/a_b-1?x=1»)…',
])('links only the address in %s', (message) => {
  const { container } = render(<LinkedText>{message}</LinkedText>);
  expect(screen.getByRole('link').getAttribute('href')).toBe('https://family.test/join/a_b-1?x=1');
  expect(container.textContent).toBe(message);
});
