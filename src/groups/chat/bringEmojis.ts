/** Whether the device has no emoji font: an emoji of 2016 then looks like an undefined character. */
function lacksEmojis(): boolean {
  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!pen) return false;
  pen.font = '24px sans-serif';
  const pictureOf = (text: string) => {
    pen.clearRect(0, 0, 32, 32);
    pen.fillText(text, 0, 24);
    return pen.getImageData(0, 0, 32, 32).data.join();
  };
  return pictureOf('🤣') === pictureOf('\u{1fffd}');
}

/** Loads an emoji font on devices without one. The browser fetches only the parts it needs. */
export function bringEmojis(): void {
  if (lacksEmojis()) import('./emojiFont.css').catch(console.warn);
}
