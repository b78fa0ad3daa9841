import { fireEvent, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { settings } from '@/services/settings';
import { Image, type ImageProps } from './Image';

const cdn = settings.IMAGE_CDN;

it.each<[string, ImageProps, string]>([
  ['the image service twice', { uri: `${cdn}${cdn}covers/a.png` }, `${cdn}covers/a.png`],
  ['the image service in the middle', { uri: `covers/${cdn.toUpperCase()}a.png` }, `${cdn}covers/a.png`],
  ['another address', { uri: 'https://other.test/a.png' }, 'https://other.test/a.png'],
  ['a picture of its own', { uri: `${cdn}a.png`, source: '/logo.png' }, '/logo.png'],
])('asks for %s', (_, props, address) => {
  const { container } = render(<Image {...props} />);
  expect(container.querySelectorAll('img')[1]?.getAttribute('src')).toBe(address);
});

it('keeps its place blank until the picture is there', () => {
  const { container } = render(<Image uri={`${cdn}a.png`} />);
  const [placeholder, picture] = container.querySelectorAll('img');
  expect([placeholder?.style.display, picture?.style.display]).toEqual(['', 'none']);
  fireEvent.load(picture as HTMLImageElement);
  expect([placeholder?.isConnected, picture?.style.display]).toEqual([false, '']);
});

it('needs no request for the default avatar', () => {
  const { container } = render(<Image uri={`${cdn}avatars/default-avatar.png`} />);
  expect([...container.querySelectorAll('img')].at(-1)?.src).toMatch(/^data:/);
});
