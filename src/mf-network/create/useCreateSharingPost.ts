import { trackVisit } from '@/device/historyEntries';
import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import { reservedHeight } from '@/kit/page/reservedHeight';
import { useStripeTranslation } from '@/kit/payment/useStripeTranslation';
import { isError } from '@/services/AppError';
import { failureText } from '@/services/failureText';
import { coversFor } from '@/services/groups/coverLibrary';
import { createGroup, type NewGroup } from '@/services/groups/createGroup';
import { openingGroup } from '@/services/groups/openingGroup';
import { FREE_MONTHS_ID } from '@/services/groups/postFormRules';
import { dispatchPixel } from '@/services/pixel';
import { isOwnPicture, pictureFile } from './cover';
import { useWizard } from './useWizard';
import { useWizardTexts, type WizardKey } from './useWizardTexts';
import type { WizardStore } from './WizardStore';

/** Why the service may refuse a group, as far as its owner can do something about it. */
const reasons = new Map<string, WizardKey>([
  ['VISIBILITY_NOT_UPDATABLE', 'Create.visibilityNotUpdatable'],
  ['DUPLICATE_SHARE', 'Create.publish.DUPLICATE_SHARE'],
  ['USER_NOT_AUTHORIZED', 'Create.publish.USER_NOT_AUTHORIZED'],
  ['SERVICE_NOT_ALLOWED', 'Create.publish.SERVICE_NOT_ALLOWED'],
  ['INVALID_TITLE', 'Create.publish.INVALID_TITLE'],
  ['INVALID_DESCRIPTION', 'Create.publish.INVALID_DESCRIPTION'],
  ['INVALID_PRICE', 'Create.publish.INVALID_PRICE'],
]);

/** Who is asked for a cover once the group is open has a ready-made one until then. */
function coverOf(wizard: WizardStore): Pick<NewGroup, 'coverData' | 'coverLink'> {
  const [readyMade = wizard._plan?.coverImage] = coversFor(wizard.known?.route);
  const cover = wizard.draft.cover ?? readyMade ?? undefined;
  return cover && isOwnPicture(cover) ? { coverData: pictureFile(cover) } : { coverLink: cover };
}

/** The group as the wizard has it by now. */
function newGroupOf(wizard: WizardStore): NewGroup {
  const plan = wizard._plan;
  return {
    title: wizard._title.trim(),
    description: wizard._description.trim(),
    categoryId: wizard._categoryId,
    totalAvailability: wizard._slots,
    price: wizard._price.value,
    isPublic: wizard._isPublic,
    frequency: plan?.frequency || 'monthly',
    relation: wizard._relation ?? '',
    subscription: wizard.draft.duration ?? plan?.duration ?? 'MONTHLY',
    serviceId: plan?.id ?? 0,
    promoId: wizard.known?.hasFreeMonths ? FREE_MONTHS_ID : undefined,
    ...coverOf(wizard),
  };
}

/** For the press that is to create the group, whatever comes of it. */
export const countPress = (): void => dispatchPixel('click-app-create-publish-group-button');

/**
 * Creates the group and goes on with it. When that fails, the user learns why and stays where he is. After the user has left
 * the wizard, a toast shows the result.
 */
export function useCreateSharingPost(): () => Promise<void> {
  const { t } = useWizardTexts();
  const { tStripe } = useStripeTranslation();
  const { setError, showToast } = useMicroFrontend();
  const wizard = useWizard();

  const wordsOf = (reason: string) => {
    const key = reasons.get(reason);
    if (key) return t(key);
    const ofProvider = tStripe(reason.toLowerCase());
    return ofProvider === reason.toLowerCase() ? undefined : ofProvider;
  };

  const create = async () => {
    const isHere = trackVisit();
    const title = wizard._title.trim();
    const group = await createGroup(newGroupOf(wizard));
    if (isError(group)) {
      if (isHere()) setError(failureText(group, t('Create.publish.error'), wordsOf));
      // "Please check the price" says too little on another page.
      else showToast?.(failureText(group, 'CreateStore.publish.generic'), title, true);
      return;
    }
    if (!isHere()) showToast?.(t('Create.created'), title, false);
    reservedHeight.forgetOffers();
    wizard.takeGroup(group);
  };
  return () => openingGroup(create);
}
