import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useImagePreload } from './useImagePreload';

it('keeps the previous image until the next has loaded, and ignores one that was replaced', () => {
  const images: { src: string; onload: (() => void) | null }[] = [];
  vi.stubGlobal(
    'Image',
    class {
      src = '';
      onload = null;
      constructor() {
        images.push(this);
      }
    },
  );
  const { result, rerender } = renderHook(useImagePreload, { initialProps: 'a.png' });
  expect(result.current).toEqual({ loading: true, src: '' });
  act(() => images[0]?.onload?.());
  rerender('b.png');
  rerender('c.png');
  act(() => images[1]?.onload?.());
  expect(result.current).toEqual({ loading: false, src: 'a.png' });
  act(() => images[2]?.onload?.());
  expect(result.current).toEqual({ loading: false, src: 'c.png' });
  vi.unstubAllGlobals();
});
