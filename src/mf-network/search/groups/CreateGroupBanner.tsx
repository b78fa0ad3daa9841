import { CreateIcon } from '@/icons/CreateIcon';
import { useSearchTexts } from '../useSearchTexts';
import './CreateGroupBanner.css';

/** Who finds no group may open one. */
export function CreateGroupBanner({ onClick }: { onClick: () => void }) {
  const { t } = useSearchTexts();
  return (
    <button type="button" className="CreateGroupBanner" onClick={onClick}>
      <span className="CreateGroupBanner--texts">
        <b>{t('CreateGroupBanner.title')}</b>
        {t('CreateGroupBanner.subtitle')}
      </span>
      <span className="CreateGroupBanner--icon">
        <CreateIcon />
      </span>
    </button>
  );
}
