import type { ReactNode } from 'react';
import { useVariant } from './Experiment';

/** Shows its content to those who see this variant of the experiment around it. */
export function Variant({ name, children }: { name: string; children: ReactNode }) {
  return useVariant() === name ? children : null;
}
