import { openRootWith } from '@/kit/microFrontend/openRootWith';
import { AuthRoot } from './AuthRoot';

export const openRoot = openRootWith(AuthRoot);
