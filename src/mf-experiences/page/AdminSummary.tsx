import { StarIcon } from '@/icons/StarIcon';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import type { ExperienceAdmin } from '../ExperienceRecord';

export const AdminSummary = ({ admin }: { admin: ExperienceAdmin }) => (
  <div className="AdminSummary">
    <LazyAvatar src={admin.image} alt={fullNameOf(admin)} classes={{ avatar: 'AdminSummary--face' }} />
    <div>
      <b>{fullNameOf(admin)}</b>
      <span>
        Admin <StarIcon /> {admin.stars}
      </span>
    </div>
  </div>
);
