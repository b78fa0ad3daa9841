import { type CSSProperties, useState } from 'react';
import { normaliseCdnAddress } from './cdnAddress';
import defaultAvatar from './defaultAvatar.svg?inline';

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

function addressOf({ uri, source }: ImageProps): string | undefined {
  if (uri?.endsWith('avatars/default-avatar.png')) return defaultAvatar;
  return normaliseCdnAddress(source) || normaliseCdnAddress(uri ?? undefined) || undefined;
}

/** A picture that keeps its place blank until it has loaded. */
export function Image(props: ImageProps) {
  const { style, contain = false, filter } = props;
  const [isLoaded, setLoaded] = useState(false);
  const fit: CSSProperties = { objectFit: contain ? 'contain' : 'cover', ...filter };

  return (
    <>
      {!isLoaded && <img src={placeholder} alt="" className={style} style={fit} />}
      <img
        src={addressOf(props)}
        alt=""
        className={style}
        style={isLoaded ? fit : { ...fit, display: 'none' }}
        decoding="async"
        onLoad={() => setLoaded(true)}
      />
    </>
  );
}
