import { reaction, toJS, when } from 'mobx';
import { openDraft } from '@/kit/savedDraft';

const TYPING_MS = 400;

interface Keeping<Fields> {
  /** Once this holds, the form can take what was typed before. */
  isReady: () => boolean;
  takeOver: (typed: Partial<Fields>) => unknown;
}

/**
 * Keeps what is typed into a store's fields for whoever reloads the page, or comes back to it. The answer ends that, to be
 * called before anything empties the store.
 */
export function persistFields<Store extends object, Field extends keyof Store & string>(
  page: string,
  store: Store,
  fields: readonly Field[],
  { isReady, takeOver }: Keeping<Pick<Store, Field>>,
): () => void {
  const kept = openDraft<Pick<Store, Field>>(page);
  const typed = () =>
    Object.fromEntries(fields.map((field) => [field, toJS(store[field])])) as Pick<Store, Field>;
  let isOpen = true;
  let end = when(isReady, async () => {
    await takeOver(kept.draft);
    if (isOpen) end = reaction(typed, kept.keep, { delay: TYPING_MS });
  });
  return () => {
    isOpen = false;
    end();
    kept.close();
  };
}
