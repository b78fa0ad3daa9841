import { type ReactNode, useEffect, useState } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import './ResendLink.css';

interface ResendLinkProps {
  /** So many seconds have to pass before each press. */
  time: number;
  /** May answer false: nothing was sent, so the next press needn't wait. */
  onClick: () => unknown;
  children: ReactNode;
}

/** Asks for something to be sent again, not before it had time to arrive. */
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
