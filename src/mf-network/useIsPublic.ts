import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';

/** True for guests, who see the groups of one country and have none of their own. */
export const useIsPublic = (): boolean => useMicroFrontend().public === true;
