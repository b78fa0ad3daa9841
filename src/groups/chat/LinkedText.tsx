import { parseUrl } from '@/lib/parseUrl';

/** A full stop or bracket after an address belongs to the sentence. */
const LINK = /(https?:\/\/\S*[^\s.,;:!?'")\]])/i;

/** What somebody wrote, as text. Only web addresses in it can be opened. */
export const LinkedText = ({ children }: { children: string }) =>
  children.split(LINK).map((part, index) =>
    index % 2 === 1 && parseUrl(part) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its place in the text only
      <a key={index} href={part} target="_blank" rel="noopener noreferrer">
        {part}
      </a>
    ) : (
      part
    ),
  );
