import { withQuery } from '@/lib/address';

interface Message {
  text: string;
  link: string;
}

/** URLs that open a social network's share page. */
export const sharePages = {
  WhatsApp: ({ text, link }: Message) => withQuery('https://wa.me/', { text: `${text}\n\n${link}` }),
  Facebook: ({ text, link }: Message) =>
    withQuery('https://www.facebook.com/sharer/sharer.php', { u: link, quote: text }),
};

export type ShareNetwork = keyof typeof sharePages;
