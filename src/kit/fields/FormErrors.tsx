import './HelpText.css';

export function FormErrors({ errors = [] }: { errors?: readonly string[] }) {
  return errors.map((error) => (
    <span key={error} className="HelpText--error">
      {error}
    </span>
  ));
}
