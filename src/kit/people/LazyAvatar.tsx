import { type ComponentPropsWithoutRef, useState } from 'react';
import { classNames } from '../classNames';
import './LazyAvatar.css';

interface LazyAvatarProps extends Omit<ComponentPropsWithoutRef<'span'>, 'className' | 'children'> {
  src?: string;
  alt?: string;
  /** Fetches the photo before it comes into view, as for the one that a screen opens with. */
  eager?: boolean;
  classes?: { avatar?: string; image?: string };
}

/** The round photo of a person; without one, or until it has arrived, a quiet circle. */
export function LazyAvatar({ src, alt = '', eager = false, classes = {}, ...circle }: LazyAvatarProps) {
  const [missing, setMissing] = useState<string>();
  return (
    <span {...circle} className={classNames('LazyAvatar', classes.avatar)}>
      {src && src !== missing && (
        <img
          // The photo of one person never stands under the name of the next while theirs loads.
          key={src}
          className={classNames('LazyAvatar--image', classes.image)}
          loading={eager ? 'eager' : 'lazy'}
          decoding={eager ? 'auto' : 'async'}
          src={src}
          alt={alt}
          onError={() => setMissing(src)}
        />
      )}
    </span>
  );
}
