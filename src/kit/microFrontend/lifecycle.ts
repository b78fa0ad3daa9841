import type { HostProps, MicroFrontend } from './contract';

export interface MountedRoot {
  render: (props: HostProps) => void;
  remove: () => void;
}

/**
 * Makes the lifecycle of a micro-frontend whose screens load when it is first needed.
 * Its entry is fetched before the main app, so nothing heavy may be imported here.
 */
export function createLifecycle(
  load: () => Promise<{ openRoot: (element: HTMLElement) => MountedRoot }>,
): MicroFrontend {
  const roots = new Map<HTMLElement, MountedRoot>();
  return {
    bootstrap: load,
    async mount(props) {
      const { openRoot } = await load();
      const root = openRoot(props.domElement);
      roots.set(props.domElement, root);
      root.render(props);
    },
    async update(props) {
      roots.get(props.domElement)?.render(props);
    },
    async unmount({ domElement }) {
      roots.get(domElement)?.remove();
      roots.delete(domElement);
    },
  };
}
