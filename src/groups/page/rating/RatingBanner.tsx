import { PostBanner } from '../PostBanner';

interface RatingBannerProps {
  visible: boolean;
  onClick: () => void;
}

export const RatingBanner = ({ visible, onClick }: RatingBannerProps) =>
  visible && (
    <PostBanner title="RatingBanner.ratingTitle" button="RatingBanner.ratingBannerButton" onPress={onClick} />
  );
