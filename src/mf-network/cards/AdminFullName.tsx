import { observer } from 'mobx-react-lite';
import { StarIcon } from '@/icons/StarIcon';
import { locale } from '@/lib/locale';
import type { SharingCardProps } from './SharingCardProps';
import './cardLines.css';

export const AdminFullName = observer(function AdminFullName({
  fullName,
  ratings,
}: Pick<SharingCardProps['admin'], 'fullName' | 'ratings'>) {
  return (
    <span className="CardLine">
      <span className="CardLine--text">{fullName}</span>
      {Boolean(ratings) && (
        <span className="CardLine--badge CardLine--rating">
          {ratings?.toFixed(1).replace('.', locale.decimalSeparator)}
          <StarIcon className="CardLine--star" />
        </span>
      )}
    </span>
  );
});
