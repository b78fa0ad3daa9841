import { InfoIcon } from '@/icons/InfoIcon';
import { TitledPage } from '@/kit/page/TitledPage';
import { DevicesListSkeleton } from '../devices/DevicesListSkeleton';
import { useTexts } from '../useTexts';
import { LoginActivityList } from './LoginActivityList';
import './LoginActivityPage.css';

/** Lists the latest log-ins, so that users notice those of other people. */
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
      waiting={<DevicesListSkeleton />}
    >
      <LoginActivityList />
    </TitledPage>
  );
}
