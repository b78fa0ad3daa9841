import { JsonStorage } from '@/device/jsonStorage';
import { lastUser } from '@/device/lastUser';
import { registeredFlag } from '@/device/registeredFlag';
import { STORED_USER_KEY } from '@/device/storedUser';
import { ProfileIcon } from '@/icons/ProfileIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { PinSlots } from '@/kit/fields/PinSlots';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { LazyAvatar } from '@/kit/people/LazyAvatar';
import { PhonePage } from '../PhonePage';
import { BiometryIcon } from '../parts/BiometryIcon';
import { Keypad } from '../parts/Keypad';
import { useTexts } from '../useTexts';
import { ActivateBiometricLoginModal } from './ActivateBiometricLoginModal';
import type { LastUser } from './readLastUser';
import { usePinLogin } from './usePinLogin';
import './PinLoginScreen.css';

export function PinLoginScreen({ user }: { user: LastUser }) {
  const { t } = useTexts();
  const navigateToUrl = useNavigateToUrl();
  const { pin, enter, isRemoved, kind, logInWithBiometrics, isInert, offer } = usePinLogin(user.id);

  const forgetUser = async () => {
    await Promise.all([registeredFlag.remove(), JsonStorage.remove(STORED_USER_KEY), lastUser.forget()]);
    navigateToUrl('/login');
  };

  const biometricKey = logInWithBiometrics && (
    <button
      type="button"
      className="Keypad--key"
      aria-label={t(`ActivateBiometricLoginModal.${kind}`)}
      aria-disabled={isInert || undefined}
      onClick={logInWithBiometrics}
    >
      <BiometryIcon kind={kind} color="primary" fontSize="large" />
    </button>
  );

  return (
    <PhonePage>
      <div className="PinLogin">
        {user.image ? (
          <LazyAvatar src={user.image} eager classes={{ avatar: 'PinLogin--photo' }} />
        ) : (
          <span className="PinLogin--photo PinLogin--noPhoto">
            <ProfileIcon color="inherit" />
          </span>
        )}
        <h1 className="PinLogin--title">{t('PinLogin.pinLoginTitle', { name: user.fullName })}</h1>
        {isRemoved ? (
          <>
            <p role="alert">{t('PinLogin.removed')}</p>
            <FlatButton variant="contained" autoFocus onClick={() => navigateToUrl('/login')}>
              {t('PinLogin.login')}
            </FlatButton>
          </>
        ) : (
          <>
            <p>{t('PinLogin.pinLoginDescription')}</p>
            <PinSlots value={pin} variant="password" isBusy={isInert} className="PinLogin--slots" />
            <Keypad value={pin} onChange={enter} isInert={isInert} extraKey={biometricKey} />
            <p>
              {t('PinLogin.enterWithDifferent')}{' '}
              <button type="button" className="PinLogin--leave" onClick={forgetUser}>
                {t('PinLogin.login')}
              </button>
            </p>
          </>
        )}
      </div>
      <ActivateBiometricLoginModal
        open={offer.isOpen}
        kind={kind}
        isBusy={offer.isBusy}
        onAnswer={offer.answer}
      />
    </PhonePage>
  );
}
