import type { ComponentType } from 'react';
import type { IconProps } from '@/icons/IconFrame';
import { SampleErrorBoundary } from './SampleErrorBoundary';
import './Icons.css';

type ComponentModules<Props> = Record<string, Record<string, ComponentType<Props>>>;

const icons: ComponentModules<IconProps> = import.meta.glob(
  ['/src/icons/**/*Icon.tsx', '!/src/icons/LineIcon.tsx', '!/src/icons/CategoryIcon.tsx'],
  {
    eager: true,
  },
);
const illustrations: ComponentModules<object> = import.meta.glob('/src/icons/**/*Illustration.tsx', {
  eager: true,
});

const entriesOf = <Props,>(modules: ComponentModules<Props>) =>
  Object.values(modules).flatMap(Object.entries<ComponentType<Props>>);

export default function Icons() {
  return (
    <div className="IconSamples">
      {entriesOf(icons).map(([name, Icon]) => (
        <figure key={name} className="IconSample" data-dark={name === 'CheckIcon' || undefined}>
          <SampleErrorBoundary>
            <Icon className="IconSample--large" />
            <Icon fontSize="small" />
            <Icon />
          </SampleErrorBoundary>
          <figcaption>{name.replace(/Icon$/, '')}</figcaption>
        </figure>
      ))}
      {entriesOf(illustrations).map(([name, Illustration]) => (
        <figure key={name} className="IconSample" data-illustration>
          <SampleErrorBoundary>
            <Illustration {...(name === 'PeopleIllustration' && { leading: 'joiner' })} />
          </SampleErrorBoundary>
          <figcaption>{name}</figcaption>
        </figure>
      ))}
    </div>
  );
}
