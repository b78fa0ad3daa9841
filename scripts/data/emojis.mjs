/**
 * Writes the chat's emojis and their names in each language from a package:
 *
 *   npm install --no-save emojibase-data && node scripts/data/emojis.mjs
 */
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);

/** Newest emoji version to include. Older phones show newer emojis as empty boxes. */
const NEWEST = 13;
/** Categories to leave out: skin tones (2), which aren't emojis on their own, and flags (9). */
const LEFT_OUT = [2, 9];
const MOST_TAGS = 4;

for (const language of ['en', 'es', 'it', 'pt']) {
  const { groups } = require(`emojibase-data/${language}/messages.json`);
  const emojis = require(`emojibase-data/${language}/data.json`)
    .filter(({ group, version }) => group !== undefined && version <= NEWEST)
    .sort((one, other) => one.order - other.order);
  const lines = groups
    .filter(({ order }) => !LEFT_OUT.includes(order))
    .flatMap(({ order, message }) => [
      `# ${message}`,
      ...emojis
        .filter(({ group }) => group === order)
        .map(({ emoji, label, tags = [] }) => [emoji, label, ...tags.slice(0, MOST_TAGS)].join('|')),
    ]);
  writeFileSync(
    new URL(`../../src/groups/chat/emojis/${language}.txt`, import.meta.url),
    `${lines.join('\n')}\n`,
  );
}
