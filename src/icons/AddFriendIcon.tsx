import { IconFrame, type IconProps } from './IconFrame';

export function AddFriendIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 44 44">
      <circle cx="22" cy="22" r="22" fill="#794BFF" />
      <circle cx="25" cy="17" r="5.5" fill="#fff" />
      <path fill="#fff" d="M14.5 32.5c0-5 4.7-8 10.5-8s10.5 3 10.5 8z" />
      <path fill="none" stroke="#fff" strokeWidth={2.5} strokeLinecap="round" d="M12 16v8M8 20h8" />
    </IconFrame>
  );
}
