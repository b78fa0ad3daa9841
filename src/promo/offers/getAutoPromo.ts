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

/** What there is to say of a free month that is running; nothing once it has been renewed. */
async function findMode(): Promise<AutoPromoMode | undefined> {
  if (!PostStore.hasNeverRenewed) return undefined;
  if (UserStore.hasPassed('auto_promo') === false) return 'home';
  if (PostStore.isAutoPromoExpired) return 'info';
  await CardStore.load();
  return CardStore.isSaved === false ? 'card' : undefined;
}

/**
 * Learns in which group Mivelo pays the user's first month, and says what is to be known of it if a dialog may open. The
 * group's page tells that at its own time; the dialog from here is for whoever starts one elsewhere.
 */
export async function getAutoPromo(mayOpen: boolean): Promise<AutoPromoMode | undefined> {
  const reply = await retentionClient.get<AutoPromo | null>('promo/get_user_promo?promo_tag=auto_promo');
  if (isError(reply) || !reply?.details) return undefined;
  const { active, details } = reply;
  PostStore.set('autoPromo', details);
  if (!mayOpen || !active || !details.postId || !(await PostStore.get(details.postId))) return undefined;
  const mode = await findMode();
  if (!mode) return undefined;
  const { openAutoPromoModal } = await import('./openAutoPromoModal');
  ModalStore.idleAll();
  openAutoPromoModal(mode);
  return mode;
}
