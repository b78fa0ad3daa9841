import { CardStore } from '@/card/CardStore';
import { type AutoPromoDetails, PostStore } from '@/groups/PostStore';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import type { AutoPromoMode } from './openAutoPromoModal';

interface AutoPromo {
  active?: boolean;
  details?: AutoPromoDetails;
}

/** The dialog to open about the free month. Undefined if none is needed, e.g. after a renewal. */
async function findMode(): Promise<AutoPromoMode | undefined> {
  if (!PostStore.hasNeverRenewed) return undefined;
  if (UserStore.hasPassed('auto_promo') === false) return 'home';
  if (PostStore.isAutoPromoExpired) return 'info';
  await CardStore.load();
  return CardStore.isSaved === false ? 'card' : undefined;
}

/**
 * Loads the group in which Mivelo pays the user's first month. The group's page queues the matching dialog
 * itself. Offered to features: if `mayOpen` is true, opens the dialog.
 */
export async function getAutoPromo(mayOpen: boolean): Promise<AutoPromoMode | undefined> {
  const response = await retentionClient.get<AutoPromo | null>('promo/get_user_promo?promo_tag=auto_promo');
  if (isError(response) || !response?.details) return undefined;
  const { active, details } = response;
  PostStore.set('autoPromo', details);
  if (!mayOpen || !active || !details.postId || !(await PostStore.get(details.postId))) return undefined;
  const mode = await findMode();
  if (!mode) return undefined;
  const { openAutoPromoModal } = await import('./openAutoPromoModal');
  ModalStore.idleAll();
  openAutoPromoModal(mode);
  return mode;
}
