import { readDeviceId } from '@/device/deviceInfo';
import { createMicroFrontend } from '@/kit/microFrontend/createMicroFrontend';
import { fetchUms } from '@/services/fetchers';
import { devicesPath } from './devices/devicesPath';

export const { bootstrap, mount, update, unmount } = createMicroFrontend({
  name: '@mivelo/mf-auth',
  root: () => import('./AuthRoot'),
  texts: {
    en: () => import('./texts/en'),
    es: () => import('./texts/es'),
    it: () => import('./texts/it'),
    pt: () => import('./texts/pt'),
  },
  screens: {
    '/pin-login': { code: () => import('./pinLogin/PinLoginPage') },
    '/pin-auth': { code: () => import('./registration/DeviceRegistrationWizard') },
    '/account/devices': {
      code: () => import('./devices/DevicesPage'),
      question: { path: async () => devicesPath(await readDeviceId()), fetcher: fetchUms },
    },
    '/account/login-activity': {
      code: () => import('./loginActivity/LoginActivityPage'),
      question: { path: () => '/loginActivityTracking/getLoginActivities', fetcher: fetchUms },
    },
  },
});
