import type { Prompt } from '@/device/promptQueue';
import { ConeIllustration } from '@/icons/ConeIllustration';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import { CryptoStore } from './CryptoStore';
import { VaultletStore } from './VaultletStore';

/** Prompt of the group page. Requires `isDue`, as `usePrompts` opens only the first prompt that is due. */
export type GroupPrompt = Prompt & Required<Pick<Prompt, 'isDue'>>;

/**
 * Opens the drawer for new credentials. If the owner can get free months, also reports that it was opened.
 */
function openDrawer() {
  if (UserStore.canStartServiceFreeMonths || PostStore.freeMonths)
    void UserStore.trackFreeMonths(undefined, PostStore.post.serviceTag ?? '', {
      vaultletShowed: true,
    });
  VaultletStore.set('openModal', true);
}

const hasCredentials = () => CryptoStore.hasSecret === true;
const isForMember = () => hasCredentials() && VaultletStore.isAuthorized && !PostStore.isUserOwned;

/** Prompts about the credentials on the group page. */
export const vaultPrompts: GroupPrompt[] = [
  {
    isOptional: true,
    isDue: () =>
      CryptoStore.isVaultEmpty &&
      PostStore.isUserOwned &&
      PostStore.post.status !== 'ended' &&
      PostStore.activeVaultletTypes.length > 0,
    prepare: () => import('./EditVaultletModal'),
    open: openDrawer,
  },
  {
    isDue: () => hasCredentials() && PostStore.isUserOwned && VaultletStore.isRatingBad,
    open: () => ModalStore.setStandard('Vaultlet.BadRatingModal', { image: <ConeIllustration /> }),
  },
  {
    // Optional, as members who have just paid haven't tried the credentials yet.
    isOptional: true,
    isDue: () => isForMember() && VaultletStore.isRatingUnknown,
    prepare: () => import('./openRateModal'),
    open: ({ openRateModal }: typeof import('./openRateModal')) => openRateModal(),
  },
  {
    isDue: () => isForMember() && !VaultletStore.emailSent,
    prepare: () => Promise.all([import('./openJoinerEmailModal'), import('@/ui/fields/FormModal')]),
    open: ([{ openJoinerEmailModal }]: [typeof import('./openJoinerEmailModal')]) => openJoinerEmailModal(),
  },
];
