import { lastUser } from '@/device/lastUser';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { isDefaultAvatar } from '@/kit/pictures/pictureUrl';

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
    // The login page has its own placeholder for users without a photo.
    image: isDefaultAvatar(image) ? undefined : (image ?? undefined),
  };
}
