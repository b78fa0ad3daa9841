import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';
import { guestScreens, screens } from './screens';

/** Where people find groups and each other, on phones also their own groups; guests look around. */
export const { bootstrap, mount, update, unmount } = createMicroFrontend({
  name: '@mivelo/mf-network',
  texts: {
    en: () => import('./texts/en'),
    es: () => import('./texts/es'),
    it: () => import('./texts/it'),
    pt: () => import('./texts/pt'),
  },
  screens,
  guestScreens,
  frame: () => import('./NetworkFrame'),
});
