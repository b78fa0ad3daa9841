import type { ReactNode } from 'react';
import './PaymentOptionCard.css';

interface PaymentOptionCardProps {
  /** "WALLET" has its own background. */
  name?: 'CARD' | 'WALLET';
  text?: ReactNode;
  /** Logo of the card network or the wallet. */
  icon?: ReactNode;
  description: { text: ReactNode; body?: ReactNode };
  subDescription?: ReactNode;
}

/** Payment method in the shape of a card. */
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
