import type { ComponentType } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import type { Dictionary } from '@/lib/translation/dictionary';
import type { HostProps, MicroFrontend } from './contract';
import type { RootProps } from './MicroFrontendRoot';
import { MicroFrontendTexts, type TextFiles } from './MicroFrontendTexts';

export { takeAnswer } from '../cache/MicroFrontendCache';

/** Shows the root of a micro-frontend in the elements that the host gives it. */
export function createParcel<Texts>(
  Screens: ComponentType<RootProps>,
  files: TextFiles<Texts>,
): Omit<MicroFrontend, 'bootstrap'> {
  const texts = new MicroFrontendTexts(files as TextFiles<Dictionary>);
  const roots = new Map<HTMLElement, Root>();
  const draw = async (host: HostProps) =>
    roots.get(host.domElement)?.render(<Screens host={host} texts={texts} />);
  return {
    async mount(host) {
      await texts.show(host.lng);
      roots.set(host.domElement, createRoot(host.domElement));
      return draw(host);
    },
    update: draw,
    async unmount({ domElement }) {
      roots.get(domElement)?.unmount();
      roots.delete(domElement);
    },
  };
}
