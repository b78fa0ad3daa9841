import { UserStore } from '@/stores/UserStore';

type Picture = string | null | undefined;

/**
 * Returns the URL of a user's picture. For the current user, `UserStore` may have a newer one than `image`.
 */
export const pictureOf = (id: unknown, image: Picture): Picture =>
  id === UserStore.user.id ? UserStore.user.image || image : image;
