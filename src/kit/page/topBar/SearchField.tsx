import type { ComponentPropsWithoutRef } from 'react';
import { SearchIcon } from '@/icons/SearchIcon';
import { classNames } from '@/kit/classNames';
import { type OwnTexts, useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import './SearchField.css';

const KEY = 'search-field-default-placeholder';
const texts: OwnTexts = {
  en: { [KEY]: 'Search...' },
  es: { [KEY]: 'Busca...' },
  it: { [KEY]: 'Cerca...' },
  pt: { [KEY]: 'Procurar...' },
};

export interface SearchFieldProps extends ComponentPropsWithoutRef<'input'> {
  desktop?: boolean;
}

export function SearchField({ desktop = false, className, ...input }: SearchFieldProps) {
  const { t } = useNamespacedTranslation('SearchField', texts);
  const placeholder = input.placeholder ?? t(KEY);
  return (
    <label className={classNames('SearchField', className)} data-desktop={desktop || undefined}>
      <SearchIcon />
      <input
        type="search"
        enterKeyHint="search"
        aria-label={placeholder}
        {...input}
        placeholder={placeholder}
      />
    </label>
  );
}
