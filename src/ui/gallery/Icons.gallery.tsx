import type { ComponentType } from 'react';
import type { IconProps } from '@/icons/IconFrame';
import './Icons.css';

const drawings = import.meta.glob<Record<string, ComponentType<IconProps>>>(
  ['/src/icons/**/*Icon.tsx', '!/src/icons/LineIcon.tsx'],
  { eager: true },
);

/** Each icon small, as most places show it, and large enough to judge how it is drawn. */
export default function Icons() {
  return Object.values(drawings)
    .flatMap((module) => Object.entries(module))
    .map(([name, Drawing]) => (
      <figure key={name} className="IconSample" data-dark={name === 'CheckIcon' || undefined}>
        <Drawing className="IconSample--large" />
        <Drawing fontSize="small" />
        <Drawing />
        <figcaption>{name.replace(/Icon$/, '')}</figcaption>
      </figure>
    ));
}
