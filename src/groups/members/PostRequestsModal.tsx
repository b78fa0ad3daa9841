import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Spinner } from '@/kit/buttons/Spinner';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { type ModalHandle, ModalStore } from '@/stores/ModalStore';
import { NotificationStore } from '@/stores/notifications/NotificationStore';
import { NotFound } from '@/ui/lists/NotFound';
import { RequestNotificationCard } from '@/ui/notifications/RequestNotificationCard';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { PostStore } from '../PostStore';
import type { OpenGroup } from '../post/OpenGroup';

const requestsFor = ({ post }: OpenGroup) => NotificationStore.requestsByPost.get(post.id ?? 0) ?? [];

/**
 * Called after a request was accepted or declined. Reloads the group, and closes the list after the last
 * request.
 */
async function onAnswered(group: OpenGroup, modal: ModalHandle) {
  group.propagate();
  await group.reload();
  await NotificationStore.getAllRequests();
  if (NotificationStore.requests.isBlocked && requestsFor(group).length === 0) modal.success();
}

/** Shown while there are no requests: a spinner until all pages are loaded, then a message. */
const EmptyList = observer(function EmptyList() {
  const { requests, getAllRequests } = NotificationStore;
  if (requests.isBlocked) return <NotFound message="Requests.empty" />;
  if (requests.isError) return <ConnectionError failure={requests.failure} onPress={getAllRequests} />;
  return <Spinner size={40} />;
});

/** Requests to join the group, for the owner to accept or decline. */
const PostRequestsModal = observer(function PostRequestsModal() {
  const isOpen = ModalStore.isPending('postRequests');
  useEffect(() => {
    if (isOpen) void NotificationStore.renewAllRequests();
  }, [isOpen]);

  if (!PostStore.isUserOwned) return null;
  const { group } = PostStore;
  const groupRequests = requestsFor(group);
  const modal = ModalStore.opened('postRequests');
  return (
    <Modal target="postRequests" title="PostRequestsModal.title" width="50%" closable>
      <Text id="PostRequestsModal.description" />
      {groupRequests.map((request, index) => (
        <RequestNotificationCard
          key={request.id}
          {...request}
          // The dialog is centred, so any change of its height moves all requests.
          position={`${index}/${groupRequests.length}`}
          callback={() => onAnswered(group, modal)}
        />
      ))}
      {groupRequests.length === 0 && <EmptyList />}
    </Modal>
  );
});

export default PostRequestsModal;
