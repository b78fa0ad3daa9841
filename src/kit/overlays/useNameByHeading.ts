import { type RefObject, useId, useLayoutEffect } from 'react';

/** A dialog that nobody gave a name is called by its first heading. */
export function useNameByHeading(dialog: RefObject<HTMLElement | null>): void {
  const id = useId();
  useLayoutEffect(() => {
    const { current } = dialog;
    if (!current || current.ariaLabel || current.hasAttribute('aria-labelledby')) return;
    const heading = current.querySelector('h1, h2, h3, h4, h5, h6');
    if (!heading) return;
    heading.id ||= id;
    current.setAttribute('aria-labelledby', heading.id);
  });
}
