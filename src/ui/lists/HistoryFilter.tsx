import type { TextKey } from '@/i18n/Texts';
import type { DropdownOption } from '@/stores/DropdownSheet';
import type { BoundStore } from '../fields/BoundStore';
import { Dropdown } from '../fields/Dropdown';
import { Input } from '../fields/Input';
import { Text } from '../text/Text';
import './HistoryFilter.css';

interface HistoryFilterProps {
  store: BoundStore;
  /** Label of the dropdown with the `kinds`. The choice is stored at the path `kind`. */
  title: TextKey;
  kind: string;
  kinds: readonly DropdownOption[];
  onKind: () => void;
  /** Paths of the first and last day in `store`. */
  period: { from: string; to: string };
  onPeriod: () => void;
  /** Filters within the chosen kind. */
  tabs: readonly { title: TextKey; isChosen: boolean; onPress: () => void }[];
}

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
          // Shown but not stored: without an end date, the history always includes the current day.
          dateOptions={end === 'to' ? { fallback: new Date() } : undefined}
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
