import { HiFiveIcon } from '@/icons/HiFiveIcon';
import { Trans } from '@/lib/translation/Trans';
import { FlatButton, type FlatButtonProps } from '../buttons/FlatButton';
import { useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { findYourFriendsTexts } from './friendsTexts';
import './FindYourFriendsBanner.css';

export function FindYourFriendsBanner({ onClick }: Pick<FlatButtonProps, 'onClick'>) {
  const { t } = useNamespacedTranslation('FindYourFriendsBanner', findYourFriendsTexts);
  return (
    <section className="FindYourFriendsBanner">
      <HiFiveIcon className="FindYourFriendsBanner--icon" />
      <h2>
        <Trans t={t} i18nKey="title" components={{ 1: <span className="FindYourFriendsBanner--pill" /> }} />
      </h2>
      <p>{t('desc')}</p>
      <FlatButton
        variant="contained"
        color="secondary"
        className="FindYourFriendsBanner--button"
        onClick={onClick}
      >
        {t('button')}
      </FlatButton>
    </section>
  );
}
