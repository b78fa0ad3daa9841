import { useState } from 'react';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/icons/ChevronUpIcon';
import { CloseIcon } from '@/icons/CloseIcon';
import { FilterIcon } from '@/icons/FilterIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import type { PeopleRelation, SearchFilter, SortProp } from './searchOptions';
import { useSearchTexts } from './useSearchTexts';
import '@/kit/fields/CheckMark.css';
import './SearchControls.css';

type Choice = SortProp | SearchFilter | PeopleRelation;

interface ChoicesProps<Name extends Choice> {
  title: string;
  type: 'radio' | 'checkbox';
  options: readonly Name[];
  chosen: readonly Choice[];
  onChange: (name: Name, isChosen: boolean) => void;
}

function useLabel() {
  const { t } = useSearchTexts();
  return (name: Choice) => t(`SearchControls.${name.replaceAll('.', '_') as 'admin_trust'}`);
}

function Choices<Name extends Choice>({ title, type, options, chosen, onChange }: ChoicesProps<Name>) {
  const labelOf = useLabel();
  return (
    <fieldset className="SearchControls--choices">
      <legend>{title}</legend>
      {options.map((name) => (
        <label key={name}>
          {labelOf(name)}
          <input
            type={type}
            className="CheckMark"
            name={title}
            checked={chosen.includes(name)}
            onChange={({ target }) => onChange(name, target.checked)}
          />
        </label>
      ))}
    </fieldset>
  );
}

interface SearchControlsProps<Filter extends SearchFilter | PeopleRelation> {
  /** The selected filters and sort options. */
  value: readonly Choice[];
  sorts?: readonly SortProp[];
  filters: readonly Filter[];
  isSingle?: boolean;
  onSort?: (name: SortProp) => void;
  onFilter: (name: Filter, isChosen: boolean) => void;
}

export function SearchControls<Filter extends SearchFilter | PeopleRelation>({
  value,
  sorts,
  filters,
  isSingle = false,
  onSort,
  onFilter,
}: SearchControlsProps<Filter>) {
  const { t } = useSearchTexts();
  const labelOf = useLabel();
  const [isOpen, setOpen] = useState(false);
  const [first, ...others] = value;
  return (
    <>
      <button
        type="button"
        name="search-controls"
        className="SearchControls"
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => setOpen(true)}
      >
        <FilterIcon />
        <span className="SearchControls--label">
          {first ? labelOf(first) : t('SearchControls.placeholder')}
          {others.length > 0 && ', '}
        </span>
        {others.length > 0 && <span className="SearchControls--count">+{others.length}</span>}
        {isOpen ? <ChevronUpIcon /> : <ChevronDownIcon />}
      </button>
      <ResponsiveDialog
        open={isOpen}
        onClose={() => setOpen(false)}
        aria-label={t('SearchControls.filter-title')}
        header={
          <MvIconButton
            className="SearchControls--close"
            aria-label={t('SearchControls.close')}
            onClick={() => setOpen(false)}
          >
            <CloseIcon />
          </MvIconButton>
        }
      >
        {sorts && onSort && (
          <Choices
            title={t('SearchControls.sort-title')}
            type="radio"
            options={sorts}
            chosen={value}
            onChange={onSort}
          />
        )}
        <Choices
          title={t('SearchControls.filter-title')}
          type={isSingle ? 'radio' : 'checkbox'}
          options={filters}
          chosen={value}
          onChange={onFilter}
        />
      </ResponsiveDialog>
    </>
  );
}
