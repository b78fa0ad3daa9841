import { fireEvent, render, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { settings } from '@/services/settings';
import { Image, type ImageProps } from './Image';

const cdn = settings.IMAGE_CDN;

it.each<[string, ImageProps, string]>([
  ['a URL with a repeated CDN prefix', { uri: `${cdn}${cdn}covers/a.png` }, `${cdn}covers/a.png`],
  [
    'a URL with the CDN prefix in the middle',
    { uri: `covers/${cdn.toUpperCase()}a.png` },
    `${cdn}covers/a.png`,
  ],
  ['a URL on another host', { uri: 'https://other.test/a.png' }, 'https://other.test/a.png'],
  ['a local picture', { uri: `${cdn}a.png`, source: '/logo.png' }, '/logo.png'],
])('loads %s', (_, props, url) => {
  const { container } = render(<Image {...props} />);
  expect(container.querySelector('img')?.getAttribute('src')).toBe(url);
});

it('stays blank after an error, until the URL changes', async () => {
  const { container, rerender } = render(<Image uri="https://other.test/a.png" />);
  const source = () => container.querySelector('img')?.getAttribute('src');
  fireEvent.error(container.querySelector('img') as HTMLImageElement);
  await waitFor(() => expect(source()).toMatch(/^data:image\/gif/));
  rerender(<Image uri="https://other.test/b.png" />);
  expect(source()).toBe('https://other.test/b.png');
});

it('inlines the default avatar', () => {
  const { container } = render(<Image uri={`${cdn}avatars/default-avatar.png`} />);
  expect([...container.querySelectorAll('img')].at(-1)?.src).toMatch(/^data:/);
});
