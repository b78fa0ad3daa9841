import { type EmojiDataResolver, EmojiPicker as Picker } from 'frimousse';
import { observer } from 'mobx-react-lite';
import type { ComponentProps, CSSProperties } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Spinner } from '@/kit/buttons/Spinner';
import { useBackHandler } from '@/kit/overlays/useBackHandler';
import { textLanguage } from '@/lib/translation/languages';
import { AppShellStore } from '@/stores/AppShellStore';
import { ToastStore } from '@/stores/ToastStore';
import { loadEmojis } from './loadEmojis';
import './EmojiPicker.css';

interface EmojiPickerProps {
  onPick: (emoji: string) => void;
  onClose: () => void;
}

/**
 * Makes the row index 1-based for screen readers. The library expects a 0-based index when scrolling, so
 * `EmojiPicker.css` corrects the scroll position.
 */
const Row = ({ 'aria-rowindex': index, ...row }: ComponentProps<'div'>) => (
  <div {...row} {...(index !== undefined && { 'aria-rowindex': index + 1 })} />
);

/** Emojis by category, with a search field. Closes on an outside click; the parent handles the Escape key. */
const EmojiPicker = observer(function EmojiPicker({ onPick, onClose }: EmojiPickerProps) {
  useBackHandler(true, onClose);
  const load: EmojiDataResolver = async (locale, options) => {
    try {
      return await loadEmojis(locale, options);
    } catch (failure) {
      ToastStore.failure(failure);
      onClose();
      return new Promise(() => undefined);
    }
  };
  return (
    <>
      <div className="EmojiPicker--around" aria-hidden="true" onClick={onClose} />
      <Picker.Root
        className="EmojiPicker"
        locale={textLanguage(LanguageStore.l)}
        columns={8}
        style={{ '--frimousse-emoji-font': 'var(--font-emojis)' } as CSSProperties}
        resolveEmojiData={load}
        onEmojiSelect={({ emoji }) => onPick(emoji)}
      >
        <Picker.Search
          className="EmojiPicker--search"
          placeholder={LanguageStore.get('Chat.findEmoji')}
          // Not on phones: the keyboard would cover the list.
          autoFocus={AppShellStore.desktop}
        />
        <Picker.Viewport className="EmojiPicker--list">
          <Picker.Loading className="EmojiPicker--state">
            <Spinner size={30} />
          </Picker.Loading>
          <Picker.Empty className="EmojiPicker--state">{LanguageStore.get('NotFound.message')}</Picker.Empty>
          <Picker.List components={{ Row }} />
        </Picker.Viewport>
      </Picker.Root>
    </>
  );
});

export default EmojiPicker;
