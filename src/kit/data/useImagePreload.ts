import { useEffect, useState } from 'react';

/** Loads an image in the background. Until it has loaded, `src` is the previous image. */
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
