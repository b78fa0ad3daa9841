import { type ReactNode, useEffect, useState } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import './ResendLink.css';

interface ResendLinkProps {
  /** Length of the countdown, in seconds. */
  time: number;
  /** Returns or resolves to false if nothing was sent: the countdown then doesn't restart. */
  onClick: () => unknown;
  children: ReactNode;
}

/** Button that requests another email or text message, disabled while a countdown runs. */
export function ResendLink({ time, onClick, children }: ResendLinkProps) {
  const [left, setLeft] = useState(time);

  useEffect(() => {
    if (left === 0) return undefined;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);

  const resend = async () => {
    if ((await onClick()) !== false) setLeft(time);
  };

  return (
    <FlatButton className="ResendLink" fullWidth disabled={left > 0} onClick={resend}>
      <span>
        <span className="ResendLink--label">{children}</span>
        {left > 0 && ` (${left} sec)`}
      </span>
    </FlatButton>
  );
}
