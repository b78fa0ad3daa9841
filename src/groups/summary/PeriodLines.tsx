import type { PostDetails } from '@/services/groups/Group';
import { PostSummaryRow } from '@/ui/price/PostSummaryRow';
import { Text } from '@/ui/text/Text';
import { isExperienceId } from '../experience/isExperienceId';

/**
 * Period of the payments, and how the owner pays for the service. Empty for experiences, which are paid only
 * once.
 */
export const PeriodLines = ({ post }: { post: PostDetails }) =>
  !isExperienceId(post.id) && (
    <>
      <PostSummaryRow title="PostSummary.period" tooltip="PostSummary.periodDescription">
        <Text id={`PostSummary.${post.frequency}`} />
      </PostSummaryRow>
      {post.subscription && (
        <PostSummaryRow title="PostSummary.subscription.title" tooltip="PostSummary.subscription.tooltip">
          <Text id={`PostSummary.subscription.${post.subscription === 'ANNUAL' ? 'ANNUAL' : 'MONTHLY'}`} />
        </PostSummaryRow>
      )}
    </>
  );
