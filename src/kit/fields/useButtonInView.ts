import { type RefObject, useEffect } from 'react';

const MARGIN = 12;

/** Scrolls down to the submit button, unless that would hide the focused field. */
function scrollToButton(form: HTMLElement, { height, offsetTop }: VisualViewport): void {
  const field = document.activeElement;
  const button = form.querySelector('[type="submit"]');
  if (!button || !field || field === button || !form.contains(field)) return;
  const hiddenHeight = button.getBoundingClientRect().bottom + MARGIN - offsetTop - height;
  const availableHeight = field.getBoundingClientRect().top - MARGIN - offsetTop;
  if (hiddenHeight > 0 && hiddenHeight <= availableHeight)
    window.scrollBy({ top: hiddenHeight, behavior: 'smooth' });
}

/** Keeps the submit button visible when the on-screen keyboard opens. */
export function useButtonInView(form: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    const { visualViewport } = window;
    if (!visualViewport) return;
    const update = () => form.current && scrollToButton(form.current, visualViewport);
    visualViewport.addEventListener('resize', update);
    return () => visualViewport.removeEventListener('resize', update);
  }, [form]);
}
