import { useEffect, useEffectEvent, useState } from 'react';

const PAUSE_MS = 800;

/**
 * Text of a field that is also saved elsewhere, such as in a query parameter. Saves it after a pause in
 * typing, as iPhones refuse frequent changes of the URL; `flush` saves it immediately. If the saved text
 * is changed elsewhere, the field shows the new text. `initial` is text that was typed before the field was
 * mounted.
 */
export function useDebouncedText(savedText: string, save: (text: string) => void, initial = savedText) {
  const [typedText, setTypedText] = useState(initial);
  // Last state in which the saved and the typed text matched.
  const [synced, setSynced] = useState({ saved: savedText, typed: savedText });
  if (savedText !== synced.saved) {
    setSynced({ saved: savedText, typed: savedText });
    // Keeps text that the user has typed but that hasn't been saved yet.
    if (typedText === synced.typed) setTypedText(savedText);
  }

  const flush = () => {
    if (typedText === savedText) return;
    setSynced({ saved: savedText, typed: typedText });
    save(typedText);
  };
  const saveAfterPause = useEffectEvent(flush);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each keystroke restarts the timer
  useEffect(() => {
    const timer = setTimeout(() => saveAfterPause(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [typedText]);

  return { typed: typedText, type: setTypedText, flush };
}
