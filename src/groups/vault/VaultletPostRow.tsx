import { observer } from 'mobx-react-lite';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { Skeleton } from '@/kit/page/Skeleton';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { Text } from '@/ui/text/Text';
import { Tutorial } from '@/ui/tour/Tutorial';
import { vaultletTour } from '@/ui/tour/tours';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { VaultletKeyIcon } from './VaultletKeyIcon';
import { VaultletRatingLabel } from './VaultletRatingLabel';
import { VaultletStore } from './VaultletStore';

/** Opens the credentials or, if the group has none, the drawer in which the owner enters them. */
function openCredentials() {
  if (!VaultletStore.isAuthorized) {
    ToastStore.info('Vaultlet.PostRow.onPress.not_authorized');
    return;
  }
  // Users who have found the credentials need no tour.
  UserStore.updateOnBoarding('vaultlet_post_row');
  if (!CryptoStore.isVaultEmpty) VaultletStore.openManager();
  else if (PostStore.isUserOwned) VaultletStore.set('openModal', true);
  else ToastStore.info('Vaultlet.PostRow.onPress.empty');
}

export const VaultletPostRow = observer(function VaultletPostRow() {
  const { status, rating } = VaultletStore;
  const { hasSecret, isVaultEmpty } = CryptoStore;
  if (isVaultEmpty && !(PostStore.isUserOwned && PostStore.activeVaultletTypes.length > 0)) return null;
  // If only the ratings fail, owners and leaving members still need this link, as they have no other one.
  if (!rating.global && status.rating === 'ERROR' && status.joiners !== 'SUCCESS') return null;
  if (hasSecret === undefined || (!rating.global && status.rating === 'PENDING'))
    return (
      <ListItemCard
        startAdornment={<Skeleton width={24} height={24} isRound />}
        title={<Skeleton width={180} height={20} />}
        description={<Skeleton width={160} height={16} />}
      />
    );
  const role = PostStore.isUserOwned ? 'admin' : 'joiner';
  return (
    <>
      <div className="tutorial-vaultlet-row">
        <ListItemCard
          startAdornment={<VaultletKeyIcon rating={rating.global} />}
          title={<Text id="Vaultlet.PostRow.title" />}
          description={
            isVaultEmpty ? (
              <Text id="Vaultlet.PostRow.description.admin" />
            ) : (
              <>
                <Text id="Vaultlet.PostRow.description.saved" />
                {rating.global && rating.global !== 'MISSING' && ' · '}
                <VaultletRatingLabel rating={rating.global} casing="lower" />
              </>
            )
          }
          endAdornment={<ChevronRightIcon />}
          onClick={openCredentials}
        />
      </div>
      {VaultletStore.isAuthorized && UserStore.hasPassed('post_join_info') && (
        <Tutorial steps={vaultletTour(role)} />
      )}
    </>
  );
});
