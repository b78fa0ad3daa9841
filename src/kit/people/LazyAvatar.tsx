import { type ComponentPropsWithoutRef, useState } from 'react';
import { classNames } from '../classNames';
import { defaultAvatar, pictureUrl } from '../pictures/pictureUrl';
import './LazyAvatar.css';

interface LazyAvatarProps extends Omit<ComponentPropsWithoutRef<'span'>, 'className' | 'children'> {
  src?: string | null;
  alt?: string;
  /** Loads the photo before it scrolls into view. */
  eager?: boolean;
  classes?: { avatar?: string; image?: string };
}

/** Round photo of a user, or the default avatar. A plain circle while it loads. */
export function LazyAvatar({ src, alt = '', eager = false, classes = {}, ...circle }: LazyAvatarProps) {
  const [failedUrl, setFailedUrl] = useState<string>();
  const url = pictureUrl(src);
  const shownUrl = url && url !== failedUrl ? url : defaultAvatar;
  return (
    <span {...circle} className={classNames('LazyAvatar', classes.avatar)}>
      <img
        // Creates a new `img` for each photo. Otherwise the former user's photo would stay until the next one
        // has loaded.
        key={shownUrl}
        className={classNames('LazyAvatar--image', classes.image)}
        loading={eager ? 'eager' : 'lazy'}
        decoding={eager ? 'auto' : 'async'}
        src={shownUrl}
        alt={alt}
        onError={() => setFailedUrl(shownUrl)}
      />
    </span>
  );
}
