import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { guardMovedRow } from '@/kit/overlays/clickGuard';
import { handleRequestAction } from '@/stores/notifications/handleRequestAction';
import type { NotificationItem } from '@/stores/notifications/NotificationItem';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { Button } from '../buttons/Button';
import { NotificationCard } from './NotificationCard';

interface RequestNotificationCardProps extends NotificationItem {
  /** Called after the request was accepted or declined. */
  callback?: () => unknown;
}

export const RequestNotificationCard = observer(function RequestNotificationCard({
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
  const buttons = useRef<HTMLDivElement>(null);
  const position = NotificationStore.requests.data.findIndex(({ id }) => id === item.id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: new and withdrawn requests move the ones below
  useLayoutEffect(() => {
    if (buttons.current) guardMovedRow(buttons.current);
  }, [position]);
  return (
    <NotificationCard {...item}>
      <div ref={buttons} className="NotificationCard--buttons">
        <Button {...buttonProps} title="Request.accept" onPress={answer('accept')} />
        <Button {...buttonProps} title="Request.refuse" color="red" outline onPress={answer('decline')} />
      </div>
    </NotificationCard>
  );
});
