import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { translate } from '@/i18n/Translate';
import { CloseIcon } from '@/icons/CloseIcon';
import { logoImage } from '@/icons/logoImage';
import { classNames } from '@/kit/classNames';
import { useMovedRowGuard } from '@/kit/overlays/useMovedRowGuard';
import { timeAgo } from '@/kit/timeAgo';
import { urlPath } from '@/lib/urls';
import type { NotificationItem } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { AppLink } from '../buttons/AppLink';
import { IconButton } from '../buttons/IconButton';
import { ProfileAvatar } from '../people/ProfileAvatar';
import { fillMessage, type MessagePart } from './fillMessage';
import './NotificationCard.css';

interface NotificationCardProps extends NotificationItem {
  /** Shows a button that dismisses the notification. */
  cancellable?: boolean;
  /** Position in the list, as new notifications move the other ones. Only needed if `cancellable`. */
  index?: number;
  children?: ReactNode;
}

const MessageText = ({ of: parts }: { of: MessagePart[] }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no id, and their order is fixed
  parts.map(({ text, isValue }, index) => (isValue ? <b key={index}>{text}</b> : text));

export const NotificationCard = observer(function NotificationCard({
  id,
  createdAt,
  data,
  cancellable = false,
  index,
  children,
}: NotificationCardProps) {
  const guard = useMovedRowGuard(index);
  const { message, relation } = fillMessage(data);
  const { name } = data;
  const messageText = <MessageText of={message} />;
  return (
    <article className={classNames('NotificationCard', data.style)}>
      <ProfileAvatar
        id={data.userId}
        image={data.image || logoImage}
        size={48}
        aria-label={typeof name === 'string' ? translate('UserRow.profile', { name }) : undefined}
      />
      <div className="NotificationCard--body">
        <p className="NotificationCard--message">
          {data.sharingPostId ? (
            <AppLink to={urlPath`/post/${data.sharingPostId}`} className="NotificationCard--link">
              {messageText}
            </AppLink>
          ) : (
            messageText
          )}
        </p>
        {createdAt && <time dateTime={createdAt}>{timeAgo(createdAt)}</time>}
        {relation.length > 0 && (
          <p className="NotificationCard--relation">
            <MessageText of={relation} />
          </p>
        )}
        {children}
      </div>
      {cancellable && (
        <IconButton
          ref={guard}
          name="Request.dismiss"
          size="small"
          onClick={() => NotificationStore.markAsRead(id)}
        >
          <CloseIcon fontSize="small" />
        </IconButton>
      )}
    </article>
  );
});
