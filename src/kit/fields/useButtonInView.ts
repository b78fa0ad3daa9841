import { type RefObject, useEffect } from 'react';

const MARGIN = 12;

/** Scrolls down to the submit button, unless that would hide the focused field. */
function showButton(form: HTMLElement, { height, offsetTop }: VisualViewport): void {
  const field = document.activeElement;
  const button = form.querySelector('[type="submit"]');
  if (!button || !field || field === button || !form.contains(field)) return;
  const hidden = button.getBoundingClientRect().bottom + MARGIN - offsetTop - height;
  const room = field.getBoundingClientRect().top - MARGIN - offsetTop;
  if (hidden > 0 && hidden <= room) window.scrollBy({ top: hidden, behavior: 'smooth' });
}

/** Keeps the submit button visible when the on-screen keyboard opens. */
export function useButtonInView(form: RefObject<HTMLElement | null>): void {
  useEffect(() => {
    const { visualViewport } = window;
    if (!visualViewport) return;
    const follow = () => form.current && showButton(form.current, visualViewport);
    visualViewport.addEventListener('resize', follow);
    return () => visualViewport.removeEventListener('resize', follow);
  }, [form]);
}
