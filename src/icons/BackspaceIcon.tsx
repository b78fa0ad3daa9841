import { IconFrame, type IconProps } from './IconFrame';

export function BackspaceIcon(props: IconProps) {
  return (
    <IconFrame {...props} viewBox="0 0 22 16">
      <path
        fill="none"
        stroke="#000"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M8 1.25h10.5A2.25 2.25 0 0 1 20.75 3.5v9a2.25 2.25 0 0 1-2.25 2.25H8a2.25 2.25 0 0 1-1.7-.78L1.6 8.65a1 1 0 0 1 0-1.3L6.3 2.03A2.25 2.25 0 0 1 8 1.25ZM10.75 5.5l5 5M15.75 5.5l-5 5"
      />
    </IconFrame>
  );
}
