import type { CSSProperties } from 'react';
import { type ColorName, isLight } from '@/kit/theme';

/** Puts a colour of the app's on the kit's buttons, which draw themselves with these variables. */
export function buttonColors(name: ColorName): CSSProperties {
  const colors = isLight(name)
    ? {
        '--main': `var(--${name})`,
        '--dark': 'var(--violet-tint)',
        '--label': `var(--${name})`,
        '--on-main': 'var(--violet)',
      }
    : {
        '--main': `var(--${name})`,
        '--dark': `var(--${name}-dark, var(--${name}))`,
        '--tint': `var(--${name}-tint, var(--page))`,
        '--light': `var(--${name}-tint, var(--page))`,
      };
  return colors as CSSProperties;
}
