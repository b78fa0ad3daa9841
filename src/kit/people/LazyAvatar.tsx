import { type ComponentPropsWithoutRef, useState } from 'react';
import { classNames } from '../classNames';
import { defaultAvatar, pictureAddress } from '../pictures/pictureAddress';
import './LazyAvatar.css';

interface LazyAvatarProps extends Omit<ComponentPropsWithoutRef<'span'>, 'className' | 'children'> {
  src?: string | null;
  alt?: string;
  /** Fetches the photo before it comes into view, as for the one that a screen opens with. */
  eager?: boolean;
  classes?: { avatar?: string; image?: string };
}

/** The round photo of a person, or the figure that stands for who has none. Until it has arrived, a quiet circle. */
export function LazyAvatar({ src, alt = '', eager = false, classes = {}, ...circle }: LazyAvatarProps) {
  const [missing, setMissing] = useState<string>();
  const address = pictureAddress(src);
  const shown = address && address !== missing ? address : defaultAvatar;
  return (
    <span {...circle} className={classNames('LazyAvatar', classes.avatar)}>
      <img
        // The photo of one person never stands under the name of the next while theirs loads.
        key={shown}
        className={classNames('LazyAvatar--image', classes.image)}
        loading={eager ? 'eager' : 'lazy'}
        decoding={eager ? 'auto' : 'async'}
        src={shown}
        alt={alt}
        onError={() => setMissing(shown)}
      />
    </span>
  );
}
