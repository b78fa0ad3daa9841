import type { ComponentType } from 'react';
import { createRoot } from 'react-dom/client';
import type { HostProps } from './contract';
import type { MountedRoot } from './lifecycle';

/** What the lifecycle of a micro-frontend loads: the way to show its root in an element of the host. */
export const openRootWith =
  (Root: ComponentType<HostProps>) =>
  (element: HTMLElement): MountedRoot => {
    const root = createRoot(element);
    return {
      render: (props) => root.render(<Root {...props} />),
      remove: () => root.unmount(),
    };
  };
