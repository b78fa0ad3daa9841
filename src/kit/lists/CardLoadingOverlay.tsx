import { Spinner } from '../buttons/Spinner';
import './CardLoadingOverlay.css';

/** Lies over a card, whose `position` is relative, from the press until its page opens. */
export const CardLoadingOverlay = () => (
  <span className="CardLoadingOverlay">
    <Spinner size={32} />
  </span>
);
