import { type ComponentType, Fragment, type ReactNode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import type { Dictionary } from '@/lib/translation/dictionary';
import { lazyScreen } from '../lazyScreen';
import type { HostProps, MicroFrontend } from './contract';
import type { MicroFrontendParts } from './createMicroFrontend';
import { MicroFrontendRoot } from './MicroFrontendRoot';
import { MicroFrontendTexts, type TextFiles } from './MicroFrontendTexts';
import { findScreen, type ScreenRow } from './ScreenRow';

export { addPrefetched } from '../cache/MicroFrontendCache';

/** Creates the functions that render a micro-frontend into the elements of the host. */
export function createParcel<Texts>(
  { texts: files, screens, guestScreens = [] }: MicroFrontendParts<Texts>,
  Frame: ComponentType<{ children: ReactNode }> = Fragment,
): Omit<MicroFrontend, 'bootstrap'> {
  const texts = new MicroFrontendTexts(files as TextFiles<Dictionary>);
  const createRows = ({ path, exact = false, code, texts: screenTexts = [] }: ScreenRow) => {
    const addTexts = () => Promise.all([screenTexts].flat().map((file) => texts.add(file)));
    const Screen = lazyScreen(async () => (await Promise.all([code(), addTexts()]))[0]);
    return [path].flat().map((one) => ({ path: one, exact, Screen }));
  };
  const rows = screens.flatMap(createRows);
  const guestRows = guestScreens.flatMap(createRows);
  const rowsFor = (host: HostProps) => (host.public ? guestRows : rows);

  const roots = new Map<HTMLElement, Root>();
  const render = async (host: HostProps) =>
    roots
      .get(host.domElement)
      ?.render(<MicroFrontendRoot host={host} texts={texts} rows={rowsFor(host)} Frame={Frame} />);

  return {
    async mount(host) {
      await Promise.all([texts.show(host.lng), findScreen(rowsFor(host), host.basename)?.Screen.preload()]);
      roots.set(host.domElement, createRoot(host.domElement));
      return render(host);
    },
    update: render,
    async unmount({ domElement }) {
      roots.get(domElement)?.unmount();
      roots.delete(domElement);
    },
  };
}
