import { lazyScreen } from '@/kit/lazyScreen';
import type { Feature } from '@/ui/page/Feature';
import texts from './texts';

const InvitedUserLanding = lazyScreen(() => import('./invited/InvitedUserLanding'));

/** The one page of the groups that guests can open. */
export default {
  texts,
  rows: [{ in: ['guest'], path: '/invite', exact: true, show: () => <InvitedUserLanding /> }],
} satisfies Feature;
