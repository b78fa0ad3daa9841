import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

const VerificationFlow = lazyScreen(() => import('./verification/VerificationFlow'));

export default {
  texts,
  rows: [
    {
      in: ['normal', 'forcedPayout', 'missingData'],
      path: '/verification',
      show: () => <VerificationFlow base="/verification" />,
    },
  ],
} satisfies Feature;
