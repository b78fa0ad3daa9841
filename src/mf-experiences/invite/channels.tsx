import type { ReactNode } from 'react';
import { urlPath, withQuery } from '@/lib/urls';
import { lazySettings } from '@/services/lazySettings';

export interface Channel {
  shareUrlOf: (link: string) => string;
  color: string;
  /** Drawn in white, in a `viewBox` of 48 × 48. */
  icon: ReactNode;
}

const lineStyle = {
  fill: 'none',
  stroke: 'currentColor',
  strokeWidth: 3,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

const letters = (text: string) => (
  <text x="24" y="33" fill="currentColor" fontSize="25" fontWeight="600" textAnchor="middle">
    {text}
  </text>
);

export const shareChannels = {
  Whatsapp: {
    shareUrlOf: (text) => withQuery('https://wa.me/', { text }),
    color: '#1faf54',
    icon: (
      <path
        {...lineStyle}
        d="M12 36l1.8-6.6a12.5 12.5 0 1 1 4.8 4.8zM19.5 18.5c-1 4.5 5.5 11 10 10l1.5-2.5-3.5-2-2 1.5-3-3 1.5-2-2-3.500z"
      />
    ),
  },
  Facebook: {
    shareUrlOf: (u) => withQuery('https://www.facebook.com/sharer/sharer.php', { u }),
    color: '#3b5998',
    icon: (
      <path
        {...lineStyle}
        strokeWidth={5}
        strokeLinecap="butt"
        d="M32 13h-2.500a5 5 0 0 0-5 5v21M17.5 25H31"
      />
    ),
  },
  Messenger: {
    shareUrlOf: (link) =>
      withQuery('https://www.facebook.com/dialog/send', {
        app_id: lazySettings.MESSENGER,
        link,
        redirect_uri: link,
      }),
    color: '#0a7cff',
    icon: <path {...lineStyle} d="M17 37v-4.500a12.5 11.5 0 1 1 5 2zM16.5 27l5-5.5 4.5 3.5 5.5-5" />,
  },
  Telegram: {
    shareUrlOf: (url) => withQuery('https://t.me/share/url', { url }),
    color: '#2091cf',
    icon: <path {...lineStyle} d="M11 23.500l25-10-4 22-8-6-4.5 4-1-7.500zM18.5 26l17.5-12.500L24 29.5" />,
  },
  Twitter: {
    shareUrlOf: (url) => withQuery('https://twitter.com/intent/tweet', { url }),
    color: '#14171a',
    icon: <path {...lineStyle} strokeWidth={4} d="M14 14l20 20M34 14L14 34" />,
  },
  Email: {
    shareUrlOf: (link) => urlPath`mailto:?body=${link}`,
    color: '#6d6f76',
    icon: <path {...lineStyle} d="M13 16h22v16H13zM13 17l11 9 11-9" />,
  },
  Linkedin: {
    shareUrlOf: (url) => withQuery('https://www.linkedin.com/sharing/share-offsite/', { url }),
    color: '#0a66c2',
    icon: letters('in'),
  },
  Tumblr: {
    shareUrlOf: (canonicalUrl) => withQuery('https://www.tumblr.com/widgets/share/tool', { canonicalUrl }),
    color: '#34465d',
    icon: letters('t'),
  },
} satisfies Record<string, Channel>;
