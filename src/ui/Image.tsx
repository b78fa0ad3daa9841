import { type CSSProperties, useState } from 'react';
import { pictureAddress } from './pictureAddress';

/** One transparent point. */
const placeholder = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

export interface ImageProps {
  /** Address of a remote picture. */
  uri?: string | null;
  /** One of the app's own pictures or a local one; shown instead of `uri`. */
  source?: string;
  style?: string;
  /** Shows the whole picture instead of filling the box. */
  contain?: boolean;
  filter?: CSSProperties;
}

/** A picture that keeps its place blank until it has loaded. */
export function Image({ uri, source, style, contain = false, filter }: ImageProps) {
  const [isLoaded, setLoaded] = useState(false);
  const fit: CSSProperties = { objectFit: contain ? 'contain' : 'cover', ...filter };

  return (
    <>
      {!isLoaded && <img src={placeholder} alt="" className={style} style={fit} />}
      <img
        src={pictureAddress(source) ?? pictureAddress(uri)}
        alt=""
        className={style}
        style={isLoaded ? fit : { ...fit, display: 'none' }}
        decoding="async"
        onLoad={() => setLoaded(true)}
      />
    </>
  );
}
