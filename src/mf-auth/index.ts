import { readDeviceId } from '@/device/deviceInfo';
import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';
import { prefetch } from '@/kit/microFrontend/ScreenRow';
import { fetchUms } from '@/services/fetchers';
import { devicesPath } from './devices/devicesPath';
import { ACTIVITIES_PATH } from './loginActivity/activitiesPath';

/** PIN and biometric login on phones, registered devices and login activity. */
export const { bootstrap, mount, update, unmount } = createMicroFrontend({
  name: '@mivelo/mf-auth',
  texts: {
    en: () => import('./texts/en'),
    es: () => import('./texts/es'),
    it: () => import('./texts/it'),
    pt: () => import('./texts/pt'),
  },
  screens: [
    { path: '/pin-login', code: () => import('./pinLogin/PinLoginPage') },
    { path: '/pin-auth', code: () => import('./registration/DeviceRegistrationWizard') },
    {
      path: '/account/devices',
      code: () => import('./devices/DevicesPage'),
      prefetches: async () => [prefetch(devicesPath(await readDeviceId()), fetchUms)],
    },
    {
      path: '/account/login-activity',
      code: () => import('./loginActivity/LoginActivityPage'),
      prefetches: async () => [prefetch(ACTIVITIES_PATH, fetchUms)],
    },
  ],
});
