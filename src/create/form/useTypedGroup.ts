import { reaction, runInAction, toJS, when } from 'mobx';
import { useEffect } from 'react';
import { openDraft } from '@/kit/keptDraft';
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
] as const;

type TypedGroup = Pick<typeof CreateStore, (typeof FIELDS)[number]>;

const TYPING_MS = 400;

const typed = () =>
  Object.fromEntries(FIELDS.map((field) => [field, toJS(CreateStore[field])])) as TypedGroup;

/** What is typed into the form is there again after a reload. To be used before whatever empties the store. */
export function useTypedGroup(tag: string): void {
  useEffect(() => {
    const kept = openDraft<TypedGroup>(`form/${tag}`);
    let end = when(
      () => CreateStore.status === 'SUCCESS' && CreateStore.groupTag === tag,
      () => {
        const { plan = '' } = kept.draft;
        // The service may sell that plan no more.
        if (plan === '' || CreateStore.plans.some(({ id }) => id === plan))
          runInAction(() => Object.assign(CreateStore, kept.draft));
        end = reaction(typed, kept.keep, { delay: TYPING_MS });
      },
    );
    return () => {
      end();
      kept.close();
    };
  }, [tag]);
}
