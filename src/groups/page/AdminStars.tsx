import { observer } from 'mobx-react-lite';
import { StarIcon } from '@/icons/StarIcon';
import { locale } from '@/lib/locale';
import { PostStore } from '../PostStore';
import { useOwnerStars } from '../useOwnerStars';
import './AdminStars.css';

/** Average rating of the group's owner. Empty if there are no ratings. */
export const AdminStars = observer(function AdminStars() {
  const stars = useOwnerStars(PostStore.adminDetails.id);
  if (typeof stars !== 'number' || stars < 0) return null;
  const formattedStars = stars.toPrecision(2).replace('.', locale.decimalSeparator);
  return (
    <span className="AdminStars" role="img" aria-label={`${formattedStars} / 5`}>
      <StarIcon /> {formattedStars}
    </span>
  );
});
