/** Whether the device draws an emoji of 2016 as it draws what no font has. */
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

/** Devices without emojis of their own get plain ones, a part of the font at a time. */
export function bringEmojis(): void {
  if (lacksEmojis()) import('./emojiFont.css').catch(console.warn);
}
