import { useState } from 'react';
import { useTranslation } from '@/services/translation/useTranslation';
import { CODE_LENGTH } from '../parts/PinSlots';
import { useDeviceRegistration } from './DeviceRegistrationContext';
import { PinForm } from './PinForm';

export function ChoosePinStep() {
  const { t } = useTranslation();
  const [, move] = useDeviceRegistration();
  const [pin, setPin] = useState('');

  const change = (next: string) => {
    if (next.length === CODE_LENGTH) move({ pinCode: next, step: 5 });
    else setPin(next);
  };

  return <PinForm title={t('PinLogin.choosePin')} value={pin} onChange={change} />;
}
