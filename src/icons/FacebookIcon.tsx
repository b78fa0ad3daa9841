import { IconFrame, type IconProps } from './IconFrame';

/** A white f on a blue disc. */
export function FacebookIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 24 24">
      <circle cx="12" cy="12" r="12" fill="#3B5998" />
      <path
        fill="#fff"
        d="M13.4 19.2v-6.5h2.2l.35-2.55H13.4V8.5c0-.75.2-1.25 1.25-1.25H16V5a18 18 0 0 0-1.95-.1c-1.95 0-3.3 1.2-3.3 3.4v1.85H8.5v2.55h2.25v6.5Z"
      />
    </IconFrame>
  );
}
