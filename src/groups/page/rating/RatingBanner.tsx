import { PostBanner } from '../PostBanner';

interface RatingBannerProps {
  visible: boolean;
  onClick: () => void;
}

/** Invites a member to say what the group is like. */
export const RatingBanner = ({ visible, onClick }: RatingBannerProps) =>
  visible && (
    <PostBanner title="RatingBanner.ratingTitle" button="RatingBanner.ratingBannerButton" onPress={onClick} />
  );
