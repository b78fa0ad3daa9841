import { useEffect, useState } from 'react';

/**
 * Offered to features: loads an image in the background. Until it has loaded, `src` is the previous image. If
 * the first image can't be loaded, `loading` stays true.
 */
export function useImagePreload(url: string): { loading: boolean; src: string } {
  const [src, setSrc] = useState('');

  useEffect(() => {
    const image = new Image();
    image.onload = () => setSrc(url);
    image.src = url;
    return () => {
      image.onload = null;
    };
  }, [url]);

  return { loading: src === '', src };
}
