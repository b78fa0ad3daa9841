import type { EmojiDataResolver } from 'frimousse';

const files = import.meta.glob<string>('./emojis/*.txt', { query: '?raw', import: 'default' });

/**
 * Loads the emojis by category, with their names in a language. `scripts/data/emojis.mjs` generates the
 * files.
 */
export const loadEmojis: EmojiDataResolver = async (locale) => {
  const text = (await files[`./emojis/${locale}.txt`]?.()) ?? '';
  const categories = text
    .split(/^# /m)
    .slice(1)
    .map((part, index) => {
      const [label = '', ...lines] = part.trim().split('\n');
      return { index, label, lines };
    });
  return {
    locale,
    categories,
    emojis: categories.flatMap(({ index, lines }) =>
      lines.map((line) => {
        const [emoji = '', label = '', ...tags] = line.split('|');
        return { emoji, label, tags, category: index, version: 1 };
      }),
    ),
    skinTones: { light: '', 'medium-light': '', medium: '', 'medium-dark': '', dark: '' },
  };
};
