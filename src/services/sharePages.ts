import { withQuery } from '@/lib/address';

/** What somebody tells others through a network: our words, and the link that leads back to us. */
interface Message {
  text: string;
  link: string;
}

/** The pages through which networks take a message. */
export const sharePages = {
  WhatsApp: ({ text, link }: Message) => withQuery('https://wa.me/', { text: `${text}\n\n${link}` }),
  Facebook: ({ text, link }: Message) =>
    withQuery('https://www.facebook.com/sharer/sharer.php', { u: link, quote: text }),
};

export type ShareNetwork = keyof typeof sharePages;
