import { errorMessage } from './AppError';
import { isOpen } from './settle';

/** What a service says about why it refused, as it stands; nothing when it says nothing, or nobody knows what became of it. */
export const serviceWords = (failure: unknown): string | undefined =>
  isOpen(failure) ? undefined : errorMessage(Object(failure).data);
