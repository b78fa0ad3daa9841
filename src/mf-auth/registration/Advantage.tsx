import type { ReactNode } from 'react';
import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';

interface AdvantageProps {
  /** What the button says. */
  label: string;
  onClick: () => unknown;
  /** What a registered phone is good for. */
  children: ReactNode;
}

/** The first and the last page of a registration. */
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
