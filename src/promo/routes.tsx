import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

const PromoTracking = lazyScreen(async () => ({
  default: (await import('./PromoTracking')).PromoTracking,
}));
const RedirectToInvitation = lazyScreen(async () => ({
  default: (await import('./RedirectToInvitation')).RedirectToInvitation,
}));

export default {
  texts,
  rows: [
    { in: ['guest'], path: '/promo/tracking', exact: true, show: () => <PromoTracking /> },
    {
      in: ['normal'],
      path: '/promo/tracking',
      exact: true,
      isBare: true,
      show: () => <PromoTracking logged />,
    },
    {
      in: ['guest', 'normal'],
      path: '/i/:inviteId/:sourceSystem',
      exact: true,
      isBare: true,
      show: ({ inviteId = '', sourceSystem = '' }) => (
        <RedirectToInvitation inviteId={inviteId} sourceSystem={sourceSystem} />
      ),
    },
  ],
} satisfies Feature;
