import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import { LAST_STEP, SAVINGS_STEP, WELCOME_PATH } from '@/ui/page/welcomeSteps';
import texts from './texts';

const OnBoardingServicesv2 = lazyScreen(() => import('./OnBoardingServicesv2'));
const OnBoardingSavingsv2 = lazyScreen(() => import('./OnBoardingSavingsv2'));
const OnBoardingSharingsv2 = lazyScreen(() => import('./OnBoardingSharingsv2'));

export default {
  texts,
  rows: [
    {
      in: ['welcome'],
      path: WELCOME_PATH,
      exact: true,
      noRedirectTarget: true,
      preload: OnBoardingServicesv2.preload,
      show: () => <OnBoardingServicesv2 />,
    },
    {
      in: ['welcome'],
      path: SAVINGS_STEP,
      exact: true,
      preload: OnBoardingSavingsv2.preload,
      show: () => <OnBoardingSavingsv2 />,
    },
    {
      in: ['welcome'],
      path: LAST_STEP,
      exact: true,
      preload: OnBoardingSharingsv2.preload,
      show: () => <OnBoardingSharingsv2 />,
    },
  ],
} satisfies Feature;
