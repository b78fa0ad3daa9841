import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';

/** Experiences are only offered in Italian, so there are no translations. */
const noTexts = async () => ({ default: {} });

/** Lessons and outings. They can't be booked yet: the pages only measure interest. */
export const { bootstrap, mount, update, unmount } = createMicroFrontend({
  name: '@mivelo/mf-experiences',
  texts: { en: noTexts, es: noTexts, it: noTexts, pt: noTexts },
  screens: [{ path: '/:id', exact: true, code: () => import('./page/ExperienceDetailPage') }],
});
