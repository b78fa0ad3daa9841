import { type CSSProperties, type SyntheticEvent, useState } from 'react';
import { isOnCdn } from '@/kit/pictures/cdnAddress';
import { pictureUrl } from '@/kit/pictures/pictureUrl';

/** One transparent pixel. */
const placeholder = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

export interface ImageProps {
  uri?: string | null;
  /** Image of the app or a local file. Has priority over `uri`. */
  source?: string;
  className?: string;
  /** Fits the whole image into the box instead of cropping it. */
  contain?: boolean;
  filter?: CSSProperties;
}

/** Some web views can't decode WebP, so the app decodes the image itself. */
async function decodeInApp(image: HTMLImageElement) {
  const { webpDecodeQueue } = await import('./webp/webpDecodeQueue');
  await webpDecodeQueue.decode(image);
}

/**
 * Image that stays blank while loading and after an error. Uses a plain `src`, so that the browser can show
 * it even while the main thread is busy.
 */
export function Image({ uri, source, className, contain = false, filter }: ImageProps) {
  const url = pictureUrl(source) ?? pictureUrl(uri);
  const [failedUrl, setFailedUrl] = useState<string>();

  const decode = async ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
    const { src } = image;
    if (isOnCdn(src)) await decodeInApp(image).catch(console.error);
    if (image.src === src) setFailedUrl(url);
  };

  return (
    <img
      // Remounts the element, so that the previous image disappears while the next one loads.
      key={url}
      src={url && url !== failedUrl ? url : placeholder}
      alt=""
      className={className}
      style={{ objectFit: contain ? 'contain' : 'cover', ...filter }}
      decoding="async"
      onError={decode}
    />
  );
}
