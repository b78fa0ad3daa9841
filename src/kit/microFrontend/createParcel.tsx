import type { ComponentType } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import type { HostProps } from './contract';
import type { Parcel } from './lifecycle';

/** Shows the root of a micro-frontend in the elements that the host gives it. */
export function createParcel(Screens: ComponentType<HostProps>): Parcel {
  const roots = new Map<HTMLElement, Root>();
  const draw = async (props: HostProps) => roots.get(props.domElement)?.render(<Screens {...props} />);
  return {
    mount(props) {
      roots.set(props.domElement, createRoot(props.domElement));
      return draw(props);
    },
    update: draw,
    async unmount({ domElement }) {
      roots.get(domElement)?.unmount();
      roots.delete(domElement);
    },
  };
}
