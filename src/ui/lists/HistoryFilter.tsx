import type { TextKey } from '@/i18n/Texts';
import type { DropdownOption } from '@/stores/DropdownSheet';
import type { BoundStore } from '../fields/BoundStore';
import { Dropdown } from '../fields/Dropdown';
import { Input } from '../fields/Input';
import { Text } from '../text/Text';
import './HistoryFilter.css';

interface HistoryFilterProps {
  store: BoundStore;
  /** Names the kinds, of which one is chosen at `kind` in the store. */
  title: TextKey;
  kind: string;
  kinds: readonly DropdownOption[];
  onKind: () => void;
  /** Where the first and the last day stand in the store. */
  period: { from: string; to: string };
  onPeriod: () => void;
  /** Parts of the chosen kind. */
  tabs: readonly { title: TextKey; isChosen: boolean; onPress: () => void }[];
}

/** What a history is narrowed to: a kind, a period, and a part of the kind. */
export const HistoryFilter = ({
  store,
  title,
  kind,
  kinds,
  onKind,
  period,
  onPeriod,
  tabs,
}: HistoryFilterProps) => (
  <>
    <div className="HistoryFilter">
      <Dropdown title={title} store={store} entry={kind} data={kinds} callback={onKind} />
      {(['from', 'to'] as const).map((end) => (
        <Input
          key={end}
          type="date"
          half
          title={`HistoryFilter.${end}`}
          store={store}
          // Left to itself a history runs up to today, also tomorrow.
          dateOptions={end === 'to' ? { unchosen: new Date() } : undefined}
          entry={period[end]}
          callback={onPeriod}
        />
      ))}
    </div>
    {tabs.length > 0 && (
      <div className="HistoryFilter--tabs">
        {tabs.map(({ title: name, isChosen, onPress }) => (
          <button key={name} type="button" aria-pressed={isChosen} onClick={onPress}>
            <Text id={name} />
          </button>
        ))}
      </div>
    )}
  </>
);
