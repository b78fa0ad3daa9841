import { createParcel } from '@/kit/microFrontend/createParcel';
import { AuthRoot } from './AuthRoot';

export const { mount, update, unmount } = createParcel(AuthRoot);
