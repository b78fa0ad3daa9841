import { InfoIcon } from '@/icons/InfoIcon';
import { TitledPage } from '@/kit/page/TitledPage';
import { DevicesListSkeleton } from '../devices/DevicesListSkeleton';
import { useTexts } from '../useTexts';
import { LoginActivityList } from './LoginActivityList';
import './LoginActivityPage.css';

export default function LoginActivityPage() {
  const { t } = useTexts();
  return (
    <TitledPage
      title={t('LoginActivity.title')}
      head={
        <p className="LoginActivityPage--advice">
          <InfoIcon />
          {t('LoginActivity.description')}
        </p>
      }
      fallback={<DevicesListSkeleton />}
    >
      <LoginActivityList />
    </TitledPage>
  );
}
