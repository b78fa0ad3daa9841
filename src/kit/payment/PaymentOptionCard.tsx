import type { ReactNode } from 'react';
import './PaymentOptionCard.css';

interface PaymentOptionCardProps {
  /** "WALLET" has a ground of its own. */
  name?: 'CARD' | 'WALLET';
  text?: ReactNode;
  /** Whose card it is. */
  icon?: ReactNode;
  description: { text: ReactNode; body?: ReactNode };
  subDescription?: ReactNode;
}

/** A way to pay, drawn as a card. */
export const PaymentOptionCard = ({
  name = 'CARD',
  text,
  icon,
  description,
  subDescription,
}: PaymentOptionCardProps) => (
  <div className="PaymentOptionCard" data-name={name}>
    <div className="PaymentOptionCard--row">
      <span>{text}</span>
      {icon}
    </div>
    <div className="PaymentOptionCard--row">
      <span>
        {description.text}
        <br />
        {description.body}
      </span>
      <span>{subDescription}</span>
    </div>
  </div>
);
