import { openMicroFrontend } from '@/kit/microFrontend/testing/openMicroFrontend';
import * as mfAuth from '..';
// They come by themselves, but then the first test would wait for their code.
import '@/kit/microFrontend/createParcel';
import '../devices/DevicesPage';
import '../loginActivity/LoginActivityPage';
import '../pinLogin/PinLoginPage';
import '../registration/DeviceRegistrationWizard';

export const openAt = (path: string) => openMicroFrontend(mfAuth, path, { name: '@mivelo/mf-auth' });
