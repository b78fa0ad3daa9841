import { tabSecret } from '@/device/tabSecret';
import type { AttributionRecord } from './attribution/AttributionRecord';

/**
 * The invitation of the link that has opened the app, for a guest who loads the page anew or comes back from a provider's.
 * Whoever has its token is let into the group.
 */
export const keptInvitation = tabSecret<AttributionRecord['post']>('invitation');
