import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { BanknoteIcon } from '@/icons/BanknoteIcon';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { CloseCircleIcon } from '@/icons/CloseCircleIcon';
import { LogoutIcon } from '@/icons/LogoutIcon';
import { ShareIcon } from '@/icons/ShareIcon';
import { StarOutlineIcon } from '@/icons/StarOutlineIcon';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { type ColorName, colorNamed } from '@/kit/theme';
import { ModalStore } from '@/stores/ModalStore';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { RefundStore } from '@/wallet/RefundStore';
import { nameUnlessOpen } from '../nameUnlessOpen';
import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';
import { askRefund, canAskRefund } from './askRefund';
import { canBringFriends } from './hasMoreActions';
import { leaveGroup } from './leaveGroup';
import { withdrawRequest } from './withdrawRequest';

interface ActionProps {
  title: TextKey;
  icon: ReactNode;
  color?: ColorName;
  onPress: () => unknown;
}

const Action = ({ title, icon, color = 'violet', onPress }: ActionProps) => (
  <ListItemCard
    startAdornment={<span style={{ display: 'contents', color: colorNamed(color) }}>{icon}</span>}
    title={<Text id={title} />}
    endAdornment={<ChevronRightIcon />}
    onClick={onPress}
  />
);

/** Closes the list of actions for what comes next. */
const leadTo = (next: () => unknown) => () => {
  ModalStore.success('postMore');
  next();
};

async function cancelRefund() {
  const { group } = PostStore;
  const { walletActivityId } = group.postDetails;
  if (!walletActivityId) return;
  const actions = ModalStore.opened('postMore');
  if (await RefundStore.cancelRefund(walletActivityId)) actions.success();
  nameUnlessOpen(group);
  void group.getSharingPostUserDetails();
}

/** What somebody who doesn't run the group can do with it. */
const PostMoreModal = observer(function PostMoreModal() {
  const { isExperience, isUserJoined, isUserAccepted, isUserPending, postDetails } = PostStore;
  return (
    <Modal target="postMore" title="PostMoreModal.title" closable>
      {canBringFriends() && (
        <Action
          title="PostMoreModal.invite"
          icon={<ShareIcon />}
          onPress={leadTo(() => ModalStore.pending('sharePost'))}
        />
      )}
      {isUserJoined && RatingStore.hasUserRatedGroup && (
        <Action
          title="PostMoreModal.editRating"
          icon={<StarOutlineIcon />}
          onPress={leadTo(() => RatingStore.set('isOpen', true))}
        />
      )}
      {canAskRefund() && (
        <Action title="PostMoreModal.askRefund" icon={<BanknoteIcon />} onPress={leadTo(askRefund)} />
      )}
      {postDetails.status === 'REFUND_PENDING' && postDetails.walletActivityId && (
        <Action
          title="PostMoreModal.cancelRefund"
          icon={<CloseCircleIcon />}
          color="red"
          onPress={cancelRefund}
        />
      )}
      {isUserJoined && !isExperience && (
        <Action
          title="PostMoreModal.quit"
          icon={<LogoutIcon color="inherit" />}
          color="red"
          onPress={leadTo(leaveGroup)}
        />
      )}
      {(isUserAccepted || isUserPending) && (
        <Action
          title="PostMoreModal.cancel"
          icon={<CloseCircleIcon />}
          color="red"
          onPress={leadTo(withdrawRequest)}
        />
      )}
    </Modal>
  );
});

export default PostMoreModal;
