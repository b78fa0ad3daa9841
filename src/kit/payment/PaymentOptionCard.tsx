import type { ReactNode } from 'react';
import './PaymentOptionCard.css';

interface PaymentOptionCardProps {
  name?: 'CARD' | 'WALLET';
  text?: ReactNode;
  icon?: ReactNode;
  description: { text: ReactNode; body?: ReactNode };
  subDescription?: ReactNode;
}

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
