import './Spinner.css';

/** Turns while something runs, in the colour of the text. What waits says so itself (`aria-busy`). */
export function Spinner({ size = 24 }: { size?: number }) {
  return <span className="Spinner" style={{ fontSize: `${size / 16}rem` }} aria-hidden="true" />;
}
