import { observer } from 'mobx-react-lite';
import { useMovedRowGuard } from '@/kit/overlays/useMovedRowGuard';
import { handleRequestAction } from '@/stores/notifications/handleRequestAction';
import { canBeAnswered, type NotificationItem } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { Button } from '../buttons/Button';
import { NotificationCard } from './NotificationCard';

interface RequestNotificationCardProps extends NotificationItem {
  /** Position on the screen, as new and withdrawn requests move the other ones. */
  position: number | string;
  /** Called after the request was accepted or declined. */
  callback?: () => unknown;
}

export const RequestNotificationCard = observer(function RequestNotificationCard({
  position,
  callback,
  ...item
}: RequestNotificationCardProps) {
  const answer = (action: 'accept' | 'decline') => () =>
    handleRequestAction({ ...item.data, id: item.id, type: item.type, action, callback });
  const buttonProps = {
    size: 'small',
    lower: true,
    disabled: NotificationStore.isAnswering(item.id),
  } as const;
  const guard = useMovedRowGuard(position);
  return (
    <NotificationCard {...item}>
      {canBeAnswered(item.type) && (
        <div ref={guard} className="NotificationCard--buttons">
          <Button {...buttonProps} title="Request.accept" onPress={answer('accept')} />
          <Button {...buttonProps} title="Request.refuse" color="red" outline onPress={answer('decline')} />
        </div>
      )}
    </NotificationCard>
  );
});
