import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';

/** Experiences take place in Italian, and so does all that is said of them. */
const noTexts = async () => ({ default: {} });

/** Lessons and outings to book together. Whoever mounts it says where. */
export const { bootstrap, mount, update, unmount } = createMicroFrontend({
  name: '@mivelo/mf-experiences',
  texts: { en: noTexts, es: noTexts, it: noTexts, pt: noTexts },
  screens: [{ path: '/:id', exact: true, code: () => import('./page/ExperienceDetailPage') }],
});
