import type { ReactNode } from 'react';
import { useVariant } from './Experiment';

/** Renders its children only if the user has this variant of the surrounding `Experiment`. */
export function Variant({ name, children }: { name: string; children: ReactNode }) {
  return useVariant() === name ? children : null;
}
