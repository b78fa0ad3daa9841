import { reaction, toJS, when } from 'mobx';
import { openDraft } from '@/kit/savedDraft';

const SAVE_DELAY_MS = 400;

interface PersistOptions<Fields> {
  /** Whether the form is ready for the restored input. */
  isReady: () => boolean;
  takeOver: (typed: Partial<Fields>) => unknown;
}

/**
 * Saves the input in a store's fields as a draft, and restores it after a reload or when the user returns to
 * the page. Returns a function that stops saving; call it before the store is reset.
 */
export function persistFields<Store extends object, Field extends keyof Store & string>(
  page: string,
  store: Store,
  fields: readonly Field[],
  { isReady, takeOver }: PersistOptions<Pick<Store, Field>>,
): () => void {
  const draft = openDraft<Pick<Store, Field>>(page);
  const readFields = () =>
    Object.fromEntries(fields.map((field) => [field, toJS(store[field])])) as Pick<Store, Field>;
  let isOpen = true;
  let stop = when(isReady, async () => {
    await takeOver(draft.draft);
    if (isOpen) stop = reaction(readFields, draft.keep, { delay: SAVE_DELAY_MS });
  });
  return () => {
    isOpen = false;
    stop();
    draft.close();
  };
}
