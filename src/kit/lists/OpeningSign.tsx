import { Spinner } from '../buttons/Spinner';
import './OpeningSign.css';

/** Lies over a card, whose `position` is relative, from the press until its page opens. */
export const OpeningSign = () => (
  <span className="OpeningSign">
    <Spinner size={32} />
  </span>
);
