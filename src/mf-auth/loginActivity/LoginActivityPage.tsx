import { InfoIcon } from '@/icons/InfoIcon';
import { AccountPage } from '../AccountPage';
import { useTexts } from '../useTexts';
import { LoginActivityList } from './LoginActivityList';
import './LoginActivityPage.css';

/** Lets the user spot a log-in that was not theirs. */
export default function LoginActivityPage() {
  const { t } = useTexts();
  return (
    <AccountPage
      title={t('LoginActivity.title')}
      advice={
        <p className="LoginActivityPage--advice">
          <InfoIcon />
          {t('LoginActivity.description')}
        </p>
      }
    >
      <LoginActivityList />
    </AccountPage>
  );
}
