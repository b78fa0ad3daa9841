import { Spinner } from '../buttons/Spinner';
import './CardLoadingOverlay.css';

/** Spinner over a card while its page loads. The card needs `position: relative`. */
export const CardLoadingOverlay = () => (
  <span className="CardLoadingOverlay">
    <Spinner size={32} />
  </span>
);
