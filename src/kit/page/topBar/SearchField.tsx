import type { ComponentPropsWithoutRef } from 'react';
import { SearchIcon } from '@/icons/SearchIcon';
import { classNames } from '@/kit/classNames';
import { type OwnTexts, useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import './SearchField.css';

const PLACEHOLDER_KEY = 'search-field-default-placeholder';
const texts: OwnTexts = {
  en: { [PLACEHOLDER_KEY]: 'Search...' },
  es: { [PLACEHOLDER_KEY]: 'Busca...' },
  it: { [PLACEHOLDER_KEY]: 'Cerca...' },
  pt: { [PLACEHOLDER_KEY]: 'Procurar...' },
};

export interface SearchFieldProps extends ComponentPropsWithoutRef<'input'> {
  desktop?: boolean;
}

export function SearchField({ desktop = false, className, ...input }: SearchFieldProps) {
  const { t } = useNamespacedTranslation('SearchField', texts);
  const placeholder = input.placeholder ?? t(PLACEHOLDER_KEY);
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
