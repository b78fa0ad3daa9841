import type { ReactNode } from 'react';
import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';

interface AdvantageProps {
  label: string;
  onClick: () => unknown;
  children: ReactNode;
}

/** Layout of the first and last step of the registration. */
export function Advantage({ label, onClick, children }: AdvantageProps) {
  return (
    <>
      <div className="Advantage">
        <span className="Advantage--picture">
          <PhoneDeviceIcon fontSize="inherit" />
        </span>
        <p>{children}</p>
      </div>
      <FlatButton variant="contained" fullWidth onClick={onClick}>
        {label}
      </FlatButton>
    </>
  );
}
