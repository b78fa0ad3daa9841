import { type ComponentPropsWithoutRef, useState } from 'react';
import { classNames } from '../classNames';
import { defaultAvatar, pictureAddress } from '../pictures/pictureAddress';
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
  const [failed, setFailed] = useState<string>();
  const address = pictureAddress(src);
  const shown = address && address !== failed ? address : defaultAvatar;
  return (
    <span {...circle} className={classNames('LazyAvatar', classes.avatar)}>
      <img
        // Creates a new `img` for each photo. Otherwise the former user's photo would stay until the next one
        // has loaded.
        key={shown}
        className={classNames('LazyAvatar--image', classes.image)}
        loading={eager ? 'eager' : 'lazy'}
        decoding={eager ? 'auto' : 'async'}
        src={shown}
        alt={alt}
        onError={() => setFailed(shown)}
      />
    </span>
  );
}
