import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StarIcon } from '@/icons/StarIcon';
import { PostStore } from '../PostStore';
import { RatingStore } from '../RatingStore';
import './AdminStars.css';

/** What members think of the group's owner, in short; nothing before somebody has said so. */
export const AdminStars = observer(function AdminStars() {
  const { id } = PostStore.adminDetails;
  useEffect(() => {
    if (id) RatingStore.getRatingStarsDebounced([id]);
  }, [id]);

  const stars = RatingStore.starsCount[id ?? 0]?.stars;
  if (stars === undefined || stars < 0) return null;
  return (
    <span className="AdminStars" role="img" aria-label={`${stars.toPrecision(2)} / 5`}>
      <StarIcon /> {stars.toPrecision(2)}
    </span>
  );
});
