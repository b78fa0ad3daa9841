import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import * as mfAuth from '..';
// Preloads lazy-loaded code, so that the first test doesn't have to wait for it.
import '@/kit/microFrontend/createParcel';
import '../devices/DevicesPage';
import '../loginActivity/LoginActivityPage';
import '../pinLogin/PinLoginPage';
import '../registration/DeviceRegistrationWizard';

export const openAt = (path: string) => openMicroFrontend(mfAuth, path, { name: '@mivelo/mf-auth' });
