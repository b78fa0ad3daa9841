import { useEffect, useEffectEvent } from 'react';
import { isNative } from '@/device/platform';
import { forgetDraft, openDraft } from '../savedDraft';
import { useParameters } from './useParameters';

/**
 * Keeps the promotion in the address of the form for a new group, as the form keeps its input: after a phone has
 * ended the native app, users return to the form from the home page, so without a query. Forgotten once they leave
 * the form. Browsers keep the address: there, whoever returns without the promotion doesn't want its conditions.
 */
export function useKeptPromotion(serviceTag: string): void {
  const route = `promotion/${serviceTag}`;
  const { text, setParameters } = useParameters();
  const promotion = text('promo');

  const restore = useEffectEvent(() => {
    const { draft } = openDraft<{ promotion: string }>(route);
    if (draft.promotion && !promotion) setParameters({ promo: draft.promotion });
  });
  useEffect(() => {
    if (!isNative()) return;
    restore();
    return () => forgetDraft(route);
  }, [route]);

  useEffect(() => {
    if (promotion && isNative()) openDraft(route).keep({ promotion });
  }, [route, promotion]);
}
