import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { Text, type TextValues } from '../text/Text';
import './PostBadge.css';

interface PostBadgeProps {
  /** A small drawing in front of the text. */
  image: ReactNode;
  title?: TextKey;
  description: TextKey;
  inject?: TextValues;
  border?: boolean;
  className?: string;
  /** Under the text, such as a link to more. */
  children?: ReactNode;
}

/** A short fact about a group, with a picture. */
export const PostBadge = ({
  image,
  title,
  description,
  inject,
  border = false,
  className,
  children,
}: PostBadgeProps) => (
  <div className={classNames('PostBadge', className)} data-border={border || undefined}>
    <span className="PostBadge--picture">{image}</span>
    <div>
      {title && (
        <b>
          <Text id={title} />
        </b>
      )}
      <p>
        <Text id={description} inject={inject} />
      </p>
      {children}
    </div>
  </div>
);
