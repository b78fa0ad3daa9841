import { lastUser } from '@/device/lastUser';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { isDefaultAvatar } from '@/kit/pictures/pictureAddress';

/** Who used the app on this phone last. */
export interface LastUser {
  id: string;
  fullName: string;
  image?: string;
}

export async function readLastUser(): Promise<LastUser | undefined> {
  const user = await lastUser.read();
  if (!user?.id) return undefined;
  const { id, image } = user;
  return {
    id: String(id),
    fullName: fullNameOf(user),
    // The picture of people without one says nothing about them.
    image: isDefaultAvatar(image) ? undefined : (image ?? undefined),
  };
}
