import { withQuery } from '@/lib/urls';

interface Message {
  text: string;
  link: string;
}

export const sharePages = {
  WhatsApp: ({ text, link }: Message) => withQuery('https://wa.me/', { text: `${text}\n\n${link}` }),
  Facebook: ({ text, link }: Message) =>
    withQuery('https://www.facebook.com/sharer/sharer.php', { u: link, quote: text }),
};

export type ShareNetwork = keyof typeof sharePages;
