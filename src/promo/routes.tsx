import type { Feature } from '@/ui/page/Feature';
import { PromoTracking } from './PromoTracking';
import { RedirectToInvitation } from './RedirectToInvitation';

export default {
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
