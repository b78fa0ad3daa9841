import './Spinner.css';

/** Loading spinner in the text colour. Hidden from screen readers: set `aria-busy` on the loading element. */
export function Spinner({ size = 24 }: { size?: number }) {
  return <span className="Spinner" style={{ fontSize: `${size / 16}rem` }} aria-hidden="true" />;
}
