import { observer } from 'mobx-react-lite';
import { Money, type MoneyLike } from '@/lib/Money';
import { Image } from '@/ui/pictures/Image';
import { ExperienceCountdown } from './ExperienceCountdown';
import './MvExperienceCard.css';

const LONGEST_TITLE = 120;

interface MvExperienceCardProps {
  image?: string | null;
  title: string;
  /** Price per lesson. */
  price?: MoneyLike;
  countdown?: boolean;
  completed?: boolean;
  onClick: () => unknown;
}

const PriceLine = observer(function PriceLine({
  price,
  completed,
}: {
  price: MoneyLike;
  completed: boolean;
}) {
  if (completed)
    return (
      <span>
        A soli <b>{Money.toString(price)}</b> a sessione
      </span>
    );
  return (
    <span>
      A soli <b className="MvExperienceCard--price">{Money.toString(price)} a sessione</b> invece di{' '}
      <s>{Money.toString(Money.multiply(price, 1.25))}</s>
    </span>
  );
});

export function MvExperienceCard({
  image,
  title,
  price,
  countdown = false,
  completed = false,
  onClick,
}: MvExperienceCardProps) {
  return (
    <button type="button" className="MvExperienceCard" lang="it" disabled={completed} onClick={onClick}>
      <span className="MvExperienceCard--cover">
        <Image uri={image} />
      </span>
      <span className="MvExperienceCard--text">
        <span title={title}>
          {title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title}
        </span>
        {price && <PriceLine price={price} completed={completed} />}
      </span>
      {completed && <span className="MvExperienceCard--soldOut">SOLD OUT!</span>}
      {countdown && !completed && <ExperienceCountdown />}
    </button>
  );
}
