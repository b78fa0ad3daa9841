import './HelpText.css';

/** The text under a field: one line for each thing that is wrong. */
export function FormErrors({ errors = [] }: { errors?: readonly string[] }) {
  return errors.map((error) => (
    <span key={error} className="HelpText--error">
      {error}
    </span>
  ));
}
