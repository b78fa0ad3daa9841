import type { ComponentType } from 'react';
import type { IconProps } from '@/icons/IconFrame';
import { SampleErrorBoundary } from './SampleErrorBoundary';
import './Icons.css';

type Drawings<Props> = Record<string, Record<string, ComponentType<Props>>>;

const icons: Drawings<IconProps> = import.meta.glob(
  ['/src/icons/**/*Icon.tsx', '!/src/icons/LineIcon.tsx', '!/src/icons/CategoryIcon.tsx'],
  {
    eager: true,
  },
);
const illustrations: Drawings<object> = import.meta.glob('/src/icons/**/*Illustration.tsx', { eager: true });

const entriesOf = <Props,>(drawings: Drawings<Props>) =>
  Object.values(drawings).flatMap(Object.entries<ComponentType<Props>>);

export default function Icons() {
  return (
    <div className="IconSamples">
      {entriesOf(icons).map(([name, Drawing]) => (
        <figure key={name} className="IconSample" data-dark={name === 'CheckIcon' || undefined}>
          <SampleErrorBoundary>
            <Drawing className="IconSample--large" />
            <Drawing fontSize="small" />
            <Drawing />
          </SampleErrorBoundary>
          <figcaption>{name.replace(/Icon$/, '')}</figcaption>
        </figure>
      ))}
      {entriesOf(illustrations).map(([name, Drawing]) => (
        <figure key={name} className="IconSample" data-illustration>
          <SampleErrorBoundary>
            <Drawing {...(name === 'PeopleIllustration' && { leading: 'joiner' })} />
          </SampleErrorBoundary>
          <figcaption>{name}</figcaption>
        </figure>
      ))}
    </div>
  );
}
