import { observer } from 'mobx-react-lite';
import type { ComponentPropsWithoutRef } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import './IconButton.css';

interface IconButtonProps extends Omit<ComponentPropsWithoutRef<'button'>, 'name'> {
  /** Key of the text that says what it does. */
  name: TextKey;
}

/** A round button around an icon, with a name for who can't see the icon. */
export const IconButton = observer(function IconButton({ name, className = '', ...button }: IconButtonProps) {
  return (
    <button
      type="button"
      aria-label={LanguageStore.get(name)}
      {...button}
      className={`IconButton ${className}`.trim()}
    />
  );
});
