import { parseUrl } from '@/lib/parseUrl';

/**
 * Matches web addresses without what people or programs put around them: punctuation, quotation marks, angle
 * brackets, emojis and invisible characters.
 */
const LINK = /(https?:\/\/[^\s<>"“”«»‼⁉\p{So}\p{Cf}]*[\p{L}\p{M}\p{N}/=&#%+$@~_-])/iu;

/** Characters that reverse the text after them, so that a link could read like one to another site. */
const OVERRIDES = /[\u202d\u202e]/g;

/** User-written text with clickable web addresses. */
export const LinkedText = ({ children }: { children: string }) =>
  children
    .replace(OVERRIDES, '')
    .split(LINK)
    .map((part, index) =>
      index % 2 === 1 && parseUrl(part) ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no ids
        <a key={index} href={part} target="_blank" rel="noopener noreferrer">
          {part}
        </a>
      ) : (
        part
      ),
    );
