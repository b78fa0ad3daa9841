import { useState } from 'react';
import { CODE_LENGTH } from '@/kit/fields/PinSlots';
import { useTexts } from '../useTexts';
import { useDeviceRegistration } from './DeviceRegistrationContext';
import { PinForm } from './PinForm';

export function ChoosePinStep() {
  const { t } = useTexts();
  const [, { move }] = useDeviceRegistration();
  const [pin, setPin] = useState('');

  const change = (newPin: string) => {
    if (newPin.length === CODE_LENGTH) move({ pinCode: newPin, step: 5 });
    else setPin(newPin);
  };

  return <PinForm title={t('PinLogin.choosePin')} value={pin} onChange={change} />;
}
