import { IconFrame, type IconProps } from './IconFrame';

export function AppleIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 24 24">
      <path d="M12 8c1.6-1.1 4.7-1.5 6.6.8a3.6 3.6 0 0 0 .7 6.1c-.9 3.1-2.9 6.1-4.9 6.1-.9 0-1.4-.5-2.4-.5s-1.5.5-2.4.5c-2.5 0-5.1-4.2-5.1-8 0-5.3 4.5-6.7 7.5-5Z" />
      <path d="M12 6.5c-.2-2.3 1.3-4.2 3.7-4.5.2 2.3-1.3 4.3-3.7 4.5Z" />
    </IconFrame>
  );
}
