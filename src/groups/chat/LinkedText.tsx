import { parseUrl } from '@/lib/parseUrl';

/** Matches web addresses without the punctuation that follows them. */
const LINK = /(https?:\/\/\S*[^\s.,;:!?'")\]])/i;

/** User-written text with clickable web addresses. */
export const LinkedText = ({ children }: { children: string }) =>
  children.split(LINK).map((part, index) =>
    index % 2 === 1 && parseUrl(part) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no ids
      <a key={index} href={part} target="_blank" rel="noopener noreferrer">
        {part}
      </a>
    ) : (
      part
    ),
  );
