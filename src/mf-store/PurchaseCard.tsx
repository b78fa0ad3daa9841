import type { ReactNode } from 'react';
import { isMoneyLike, Money, type MoneyLike } from '@/lib/Money';
import './PurchaseCard.css';

interface PurchaseCardProps {
  title: ReactNode;
  price: MoneyLike | undefined;
  /** Expiry date, or the status of a pending order. */
  end: string;
  /** Date of purchase. */
  since?: string | undefined;
  children?: ReactNode;
}

/** A pending or completed purchase. An invalid price isn't shown. */
export const PurchaseCard = ({ title, price, end, since, children }: PurchaseCardProps) => (
  <div className="PurchaseCard">
    <div className="PurchaseCard--row">
      <b className="PurchaseCard--title">{title}</b>
      {isMoneyLike(price) && <b className="PurchaseCard--price">{Money.toString(price)}</b>}
    </div>
    {children}
    <div className="PurchaseCard--row PurchaseCard--dates">
      <span>{end}</span>
      {since && <span>{since}</span>}
    </div>
  </div>
);
