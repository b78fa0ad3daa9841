import { UserStore } from '@/stores/UserStore';

type Picture = string | null | undefined;

/** Where somebody's picture lies. The own one may be newer than the records that a screen stands on. */
export const pictureOf = (id: unknown, image: Picture): Picture =>
  id === UserStore.user.id ? UserStore.user.image || image : image;
