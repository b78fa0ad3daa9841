import { runInAction } from 'mobx';
import { useEffect } from 'react';
import { persistFields } from '@/ui/fields/persistFields';
import { CreateStore } from '../CreateStore';

/** Credentials are kept nowhere, and a picture of the user's own is too large. */
const FIELDS = [
  'plan',
  'timeframe',
  'oldTimeframe',
  'name',
  'description',
  'relationship',
  'category',
  'price',
  'slots',
  'vaultletType',
  'visibility',
  'coverLink',
] as const;

/** What is typed into the form is there again after a reload. To be used before whatever empties the store. */
export function useTypedGroup(tag: string): void {
  useEffect(
    () =>
      persistFields(`form/${tag}`, CreateStore, FIELDS, {
        isReady: () => CreateStore.status === 'SUCCESS' && CreateStore.groupTag === tag,
        takeOver: ({ coverLink, ...typed }) => {
          // The service may sell that plan no more.
          if (typed.plan && !CreateStore.plans.some(({ id }) => id === typed.plan)) return;
          runInAction(() => {
            Object.assign(CreateStore, typed);
            if (coverLink) CreateStore.uploadCover({ link: coverLink });
          });
        },
      }),
    [tag],
  );
}
