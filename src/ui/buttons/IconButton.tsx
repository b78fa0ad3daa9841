/*
 * Names an icon button for assistive technology, and renders again when observable state read by
 * `LanguageStore.get` changes.
 */
import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import type { TextKey } from '@/i18n/Texts';
import { MvIconButton, type MvIconButtonProps } from '@/kit/buttons/MvIconButton';

interface IconButtonProps extends Omit<MvIconButtonProps, 'name'> {
  /** Key of the accessible name. */
  name: TextKey;
}

export const IconButton = observer(function IconButton({ name, ...button }: IconButtonProps) {
  // An `aria-label` among the other props replaces the translated one.
  return <MvIconButton aria-label={LanguageStore.get(name)} {...button} />;
});
