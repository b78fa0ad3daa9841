import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';
import { guestScreens, screens } from './screens';

/**
 * Micro-frontend for finding groups and people. On phones, it also has the user's own groups and the wizard
 * that creates a group. Guests get a public version.
 */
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
