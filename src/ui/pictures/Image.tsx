import { type CSSProperties, type SyntheticEvent, useState } from 'react';
import { isOnCdn } from '@/kit/pictures/cdnAddress';
import { pictureAddress } from '@/kit/pictures/pictureAddress';

/** One transparent point. */
const placeholder = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

export interface ImageProps {
  /** Address of a remote picture. */
  uri?: string | null;
  /** One of the app's own pictures or a local one; shown instead of `uri`. */
  source?: string;
  className?: string;
  /** Shows the whole picture instead of filling the box. */
  contain?: boolean;
  filter?: CSSProperties;
}

/** A web view may fail to show a picture only because it can't read its format. */
async function decodeInApp(image: HTMLImageElement) {
  const { webpDecodeQueue } = await import('./webp/webpDecodeQueue');
  await webpDecodeQueue.decode(image);
}

/**
 * A picture whose place stays blank until it has arrived, and when it doesn't. The browser shows it by itself: on a busy
 * phone it would wait long for the app to do so.
 */
export function Image({ uri, source, className, contain = false, filter }: ImageProps) {
  const address = pictureAddress(source) ?? pictureAddress(uri);
  const [missing, setMissing] = useState<string>();

  const decode = async ({ currentTarget: image }: SyntheticEvent<HTMLImageElement>) => {
    const { src } = image;
    if (isOnCdn(src)) await decodeInApp(image).catch(console.error);
    if (image.src === src) setMissing(address);
  };

  return (
    <img
      // Nothing of the former picture stands here while the next one is on its way.
      key={address}
      src={address && address !== missing ? address : placeholder}
      alt=""
      className={className}
      style={{ objectFit: contain ? 'contain' : 'cover', ...filter }}
      decoding="async"
      onError={decode}
    />
  );
}
