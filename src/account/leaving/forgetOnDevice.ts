import { biometricLogin } from '@/device/biometricLogin';
import { JsonStorage } from '@/device/jsonStorage';
import { registeredFlag } from '@/device/registeredFlag';

async function forgetPin(userId: number): Promise<void> {
  // Somebody else may open the own account on this phone.
  if (await registeredFlag.isOwner(userId)) await registeredFlag.remove();
}

/** Whose account is gone isn't greeted any more, and no PIN or finger is asked for it. */
export async function forgetOnDevice(userId: number): Promise<void> {
  const removals = await Promise.allSettled([
    forgetPin(userId),
    biometricLogin.forget(String(userId)),
    JsonStorage.remove('lastUserInfo'),
  ]);
  for (const removal of removals) {
    if (removal.status === 'rejected') console.error('The device still knows the user', removal.reason);
  }
}
