/*
 * Megaphone with sparks around it. Unlike illustrations such as GiftIllustration, it takes icon
 * props and gets its colour and size through LineIcon, so it has no fixed pixel size.
 */
import type { IconProps } from './IconFrame';
import { LineIcon } from './LineIcon';

export const MegaphoneIllustration = (props: IconProps) => (
  <LineIcon {...props} viewBox="0 0 61 61" weight={2.5}>
    <path d="M7 29.500a5 5 0 0 1 3-6l7-2.500 23-13.500c2-1 4 0 5 2l9 25c.7 2-.4 4-2.500 4.500L25.500 43.500l-7.500 2.800a5 5 0 0 1-6.400-3ZM17 21l8.500 22.500" />
    <path d="m20 46 3.500 9.500c.5 1.400 2 2 3.400 1.500l1.700-.6c1.400-.5 2-2 1.600-3.400l-3-9" />
    <path d="m50 5-1.500 5 4-1.500-1.500 5M56.500 15l-2 4 3.500-.5-2 4M35 3l.5 4 2.500-2.500.5 4" />
  </LineIcon>
);
