import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { classNames } from '@/kit/classNames';
import { Text, type TextValues } from '../text/Text';
import './PostBadge.css';

interface PostBadgeProps {
  image: ReactNode;
  title?: TextKey;
  description: TextKey;
  inject?: TextValues;
  border?: boolean;
  className?: string;
  children?: ReactNode;
}

/** Short note about a group, with an illustration. */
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
