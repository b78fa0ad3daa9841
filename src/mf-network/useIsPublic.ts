import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';

/** Whether a guest is looking around, who sees the groups of one country and none of their own. */
export const useIsPublic = (): boolean => useMicroFrontend().public === true;
