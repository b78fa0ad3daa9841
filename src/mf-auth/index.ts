import { createLifecycle } from '@/kit/microFrontend/lifecycle';

export const { bootstrap, mount, update, unmount } = createLifecycle(() => import('./parcel'));
