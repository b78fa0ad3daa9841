/** Returns whether the device lacks an emoji font, by comparing an emoji with an undefined character. */
function lacksEmojiFont(): boolean {
  const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!context) return false;
  context.font = '24px sans-serif';
  const pixelsOf = (text: string) => {
    context.clearRect(0, 0, 32, 32);
    context.fillText(text, 0, 24);
    return context.getImageData(0, 0, 32, 32).data.join();
  };
  return pixelsOf('🤣') === pixelsOf('\u{1fffd}');
}

/** Loads an emoji font on devices without one. The browser fetches only the parts it needs. */
export function loadEmojiFont(): void {
  if (lacksEmojiFont()) import('./emojiFont.css').catch(console.warn);
}
