import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { ToastStore } from '@/stores/ToastStore';
import { labelOf } from './findFriends';
import type { BulkAction } from './ImportConfirmDialog';
import type { ImportContact, ImportSource } from './ImportProvider';

interface Line {
  name: TextKey;
  count?: number;
}

const continueLine: Line = { name: 'ProviderContacts.continueConnect' };

function showResult(provider: ImportSource, lines: Line[]) {
  const values = { provider: labelOf(provider) };
  ToastStore.success(
    <div>
      {[...lines, continueLine].map(({ name, count = '' }) => (
        <p key={name}>
          <Translate name={name} values={{ ...values, count }} />
        </p>
      ))}
    </div>,
  );
}

/** Shows how many contacts were added and invited. */
export function showSelectedResult(provider: ImportSource, people: readonly ImportContact[]): void {
  const added = people.filter(({ isRegistered }) => isRegistered).length;
  const invited = people.length - added;
  const lines: Line[] = [];
  if (added) lines.push({ name: `ProviderContacts.contact${added === 1 ? '' : 's'}Added`, count: added });
  if (invited)
    lines.push({ name: `ProviderContacts.contact${invited === 1 ? '' : 's'}Invited`, count: invited });
  showResult(provider, lines);
}

export const showAllResult = (provider: ImportSource, action: BulkAction): void =>
  showResult(provider, [
    { name: `ProviderContacts.${action === 'addAll' ? 'allContactsAdded' : 'allContactsInvited'}` },
  ]);
