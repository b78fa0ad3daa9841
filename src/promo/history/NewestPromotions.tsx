import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { loadWithRetry } from '@/services/onServiceBack';
import { PromoTokenStore } from './PromoTokenStore';
import { PromotionToken } from './PromotionToken';

const MAX_COUNT = 4;

/** The user's latest pending promotions, for the wallet page. */
const NewestPromotions = observer(function NewestPromotions() {
  useEffect(() => {
    // The filters of the promotion history may still be set.
    PromoTokenStore.resetTokenParameters();
    return loadWithRetry(async () => !(await PromoTokenStore.tokens.refresh()));
  }, []);
  return (
    PromoTokenStore.tokens.data
      .slice(0, MAX_COUNT)
      // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids
      .map((token, index) => <PromotionToken key={index} {...token} />)
  );
});

export default NewestPromotions;
