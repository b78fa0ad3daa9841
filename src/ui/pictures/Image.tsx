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

/** A picture that keeps its place blank until it has loaded. */
export function Image({ uri, source, className, contain = false, filter }: ImageProps) {
  const [isLoaded, setLoaded] = useState(false);
  const fit: CSSProperties = { objectFit: contain ? 'contain' : 'cover', ...filter };

  const decode = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    if (uri && isOnCdn(uri)) decodeInApp(currentTarget).catch(console.error);
  };

  return (
    <>
      {!isLoaded && <img src={placeholder} alt="" className={className} style={fit} />}
      <img
        src={pictureAddress(source) ?? pictureAddress(uri)}
        alt=""
        className={className}
        style={isLoaded ? fit : { ...fit, display: 'none' }}
        decoding="async"
        onLoad={() => setLoaded(true)}
        onError={decode}
      />
    </>
  );
}
