import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import { PinSlots } from '@/kit/fields/PinSlots';
import { Keypad } from '../parts/Keypad';
import { useDeviceInfo } from '../useDeviceInfo';
import { useDeviceName } from '../useDeviceName';
import { useTexts } from '../useTexts';

interface PinFormProps {
  title: string;
  value: string;
  onChange: (value: string) => void;
  isInert?: boolean;
}

export function PinForm({ title, value, onChange, isInert }: PinFormProps) {
  const { t } = useTexts();
  const name = useDeviceName()(useDeviceInfo());
  return (
    <div className="PinForm">
      <p>{t('PinLogin.Step4Description')}</p>
      <section className="PinForm--device">
        <h2 className="PinForm--title">{t('PinLogin.yourDevice')}</h2>
        <p className="PinForm--name">
          <span>
            <PhoneDeviceIcon />
          </span>
          {name}
        </p>
      </section>
      <section className="PinForm--pin">
        <h2 className="PinForm--title">{title}</h2>
        <PinSlots value={value} isBusy={isInert} />
        <Keypad value={value} onChange={onChange} isInert={isInert} />
      </section>
    </div>
  );
}
