import { useEffect, useEffectEvent } from 'react';
import { animationDurations, PaymentAnimation, type PaymentVariant } from './PaymentAnimation';
import './PaymentProcessView.css';

interface PaymentProcessViewProps {
  variant: PaymentVariant;
  title: string;
  body?: { title: string; lines: readonly string[] };
  /** Called when the animation has finished. */
  onEnd?: () => void;
}

export function PaymentProcessView({ variant, title, body, onEnd }: PaymentProcessViewProps) {
  const end = useEffectEvent(() => onEnd?.());
  // Uses a timer, because animations may not run while the window is hidden.
  useEffect(() => {
    if (variant === 'processing') return;
    const timer = setTimeout(end, animationDurations[variant]);
    return () => clearTimeout(timer);
  }, [variant]);

  return (
    <div className="PaymentProcessView" data-variant={variant}>
      <h2 className="PaymentProcessView--title" role="status">
        {title}
      </h2>
      <PaymentAnimation key={variant} variant={variant} />
      {body && (
        <div className="PaymentProcessView--body">
          <b>{body.title}</b>
          {body.lines.map((line) => (
            <p key={line}>{line}</p>
          ))}
        </div>
      )}
    </div>
  );
}
