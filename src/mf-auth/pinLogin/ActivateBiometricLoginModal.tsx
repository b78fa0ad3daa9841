import type { BiometryKind } from '@/device/biometrics';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { BiometryIcon } from '../parts/BiometryIcon';
import { useTexts } from '../useTexts';
import './ActivateBiometricLoginModal.css';

interface ActivateBiometricLoginModalProps {
  open: boolean;
  kind: BiometryKind;
  isBusy: boolean;
  onAnswer: (isAllowed: boolean) => void;
}

export function ActivateBiometricLoginModal({
  open,
  kind,
  isBusy,
  onAnswer,
}: ActivateBiometricLoginModalProps) {
  const { t } = useTexts();
  const type = t(`ActivateBiometricLoginModal.${kind}`);
  return (
    <ResponsiveDialog
      open={open}
      onClose={() => onAnswer(false)}
      aria-describedby="biometry-description"
      classes={{ paper: 'ActivateBiometricLogin', container: 'ActivateBiometricLogin--column' }}
    >
      <span className="ActivateBiometricLogin--circle">
        <BiometryIcon kind={kind} fontSize="inherit" />
      </span>
      <h1>{t('ActivateBiometricLoginModal.title', { type })}</h1>
      <p id="biometry-description">{t('ActivateBiometricLoginModal.description', { type })}</p>
      <FlatButton variant="contained" fullWidth busy={isBusy} onClick={() => onAnswer(true)}>
        {t('ActivateBiometricLoginModal.yes')}
      </FlatButton>
      <FlatButton fullWidth disabled={isBusy} onClick={() => onAnswer(false)}>
        {t('ActivateBiometricLoginModal.no')}
      </FlatButton>
    </ResponsiveDialog>
  );
}
