import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

const InvitedUserLanding = lazyScreen(() => import('./invited/InvitedUserLanding'));

export default {
  texts,
  rows: [{ in: ['guest'], path: '/invite', exact: true, show: () => <InvitedUserLanding /> }],
} satisfies Feature;
