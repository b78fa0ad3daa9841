import type { CSSProperties } from 'react';
import { type ColorName, isLight } from '@/kit/theme';

/** CSS variables that give the kit's buttons a colour of the app. */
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
