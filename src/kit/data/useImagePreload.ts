import { useEffect, useState } from 'react';

/**
 * Offered to features: loads an image in the background. Until it has loaded, `src` is the previous image. If
 * the first image can't be loaded, `loading` stays true.
 */
export function useImagePreload(address: string): { loading: boolean; src: string } {
  const [src, setSrc] = useState('');

  useEffect(() => {
    const image = new Image();
    image.onload = () => setSrc(address);
    image.src = address;
    return () => {
      image.onload = null;
    };
  }, [address]);

  return { loading: src === '', src };
}
