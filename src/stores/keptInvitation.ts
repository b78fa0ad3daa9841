import { SecureStorage } from '@/device/secureStorage';
import { tabStorage } from '@/device/tabStorage';
import type { AttributionRecord } from './attribution/AttributionRecord';

type Invitation = AttributionRecord['post'];

/** Under this name the tab notes which invitation is its own. */
const KEY = 'invitation';

const warn = (failure: unknown) => console.warn('An invitation lasts as long as the page', failure);

/**
 * The invitation of the link that has opened the app, for a guest who loads the page anew or comes back from a provider's.
 * Whoever has its token is let into the group, so it lies where secrets do.
 */
export const keptInvitation = {
  async keep(invitation: Invitation): Promise<void> {
    const id = crypto.randomUUID();
    tabStorage.set(KEY, id);
    await SecureStorage.set({ key: KEY, value: JSON.stringify({ id, invitation }) }).catch(warn);
  },

  async read(): Promise<Invitation | undefined> {
    const own = tabStorage.get(KEY);
    if (!own) return undefined;
    try {
      const { id, invitation } = JSON.parse((await SecureStorage.get({ key: KEY })).value);
      return id === own ? invitation : undefined;
    } catch (failure) {
      warn(failure);
      return undefined;
    }
  },

  async forget(): Promise<void> {
    if (!tabStorage.get(KEY)) return;
    tabStorage.remove(KEY);
    await SecureStorage.remove({ key: KEY }).catch(warn);
  },
};
