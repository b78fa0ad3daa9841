import { beforeEach, expect, it } from 'vitest';
import type { PickedImage } from '@/device/imagePicker';
import { JsonStorage } from '@/device/jsonStorage';
import { ToastStore } from '@/stores/ToastStore';
import { UserStore } from '@/stores/UserStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { changeAvatar, deleteAvatar } from './ownPicture';

const sandbox = useSandbox();
const UPLOAD = '/mv-ums/ums/updateAvatar';
const REMOVAL = '/v1/users/delete_avatar';

const dataUrl = 'data:image/png;base64,AAAA';
const picked: PickedImage = {
  file: new File(['a photo'], 'image.png', { type: 'image/png' }),
  dataUrl,
  base64: dataUrl,
};

beforeEach(async () => {
  ToastStore.reset();
  await sandbox.signIn('owner@mivelo.test');
  await UserStore.getUserInfo();
  await UserStore.toStorage();
});

it.each([
  ['', undefined],
  [', also when only the answer got lost', { lose: true }],
])('takes over another picture and its removal%s', async (_when, fault) => {
  if (fault) sandbox.fault({ path: UPLOAD, ...fault });
  expect(await changeAvatar(picked)).toBe(true);
  expect(UserStore.user.image).toMatch(/uploads\/\d+$/);

  if (fault) sandbox.fault({ path: REMOVAL, ...fault });
  expect(await deleteAvatar()).toBe(true);
  expect(UserStore.user.image).toMatch(/default-avatar/);
  // A phone greets its user with the picture that holds.
  expect(await JsonStorage.get('lastUserInfo')).toMatchObject({ image: UserStore.user.image });
});

it('keeps the picture that stands when the new one is refused', async () => {
  const { image } = UserStore.user;
  const file = new File(['no photo'], 'image.txt', { type: 'text/plain' });
  expect(await changeAvatar({ ...picked, file })).toBe(false);
  expect([ToastStore.hint, UserStore.user.image]).toEqual(['Error.ModalAvatar.change', image]);
});

it('shows the new picture although nobody says yet where it lies', async () => {
  sandbox.fault({ path: '/mv-ums/ums/getUserInfo', status: 503, times: 2 });
  expect(await changeAvatar(picked)).toBe(true);
  expect(UserStore.user.image).toBe(dataUrl);
});
