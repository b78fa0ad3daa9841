import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { translate } from '@/i18n/Translate';
import { SearchField } from '@/kit/page/topBar/SearchField';

interface ContactSearchFieldProps {
  onChange: (text: string) => unknown;
  /** Debounce delay in ms. */
  duration?: number;
  defaultValue?: string;
  placeholder?: string;
}

export const ContactSearchField = observer(function ContactSearchField({
  onChange,
  duration = 500,
  defaultValue = '',
  placeholder = translate('ContactSearchField.find'),
}: ContactSearchFieldProps) {
  const [typedText, setTypedText] = useState(defaultValue);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const change = (text: string) => {
    setTypedText(text);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onChange(text.trim()), duration);
  };
  return (
    <SearchField
      desktop
      placeholder={placeholder}
      value={typedText}
      onChange={({ target }) => change(target.value)}
    />
  );
});
