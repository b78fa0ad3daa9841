import {
  type ComponentPropsWithoutRef,
  type MouseEvent,
  type PointerEvent,
  type ReactNode,
  type SyntheticEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { classNames } from '../classNames';
import { PRESSABLE } from './pressable';
import './PlainTooltip.css';

interface PlainTooltipProps extends Omit<ComponentPropsWithoutRef<'span'>, 'content'> {
  content: ReactNode;
}

const GAP = 8;

function positionBubble(bubble: HTMLElement, trigger: Element) {
  const { left, width, top, bottom } = trigger.getBoundingClientRect();
  const { offsetWidth, offsetHeight } = bubble;
  const centredLeft = left + width / 2 - offsetWidth / 2;
  const maxLeft = window.innerWidth - offsetWidth - GAP;
  const above = top - offsetHeight - GAP;
  bubble.style.left = `${Math.max(GAP, Math.min(centredLeft, maxLeft))}px`;
  bubble.style.top = `${above < GAP ? bottom + GAP : above}px`;
}

interface BubbleProps {
  trigger: Element;
  onClose: () => void;
  children: ReactNode;
}

function Bubble({ trigger, onClose, children }: BubbleProps) {
  const bubble = useRef<HTMLSpanElement>(null);

  useLayoutEffect(() => {
    if (bubble.current) positionBubble(bubble.current, trigger);
  });

  useEffect(() => {
    const closeByKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      // Keeps the surrounding dialog open.
      event.stopPropagation();
      onClose();
    };
    const closeByPress = ({ target }: Event) => {
      if (!trigger.contains(target as Node)) onClose();
    };
    window.addEventListener('scroll', onClose, true);
    window.addEventListener('pointerdown', closeByPress, true);
    window.addEventListener('keydown', closeByKey, true);
    return () => {
      window.removeEventListener('scroll', onClose, true);
      window.removeEventListener('pointerdown', closeByPress, true);
      window.removeEventListener('keydown', closeByKey, true);
    };
  }, [trigger, onClose]);

  return createPortal(
    <span ref={bubble} role="tooltip" className="PlainTooltip">
      {children}
    </span>,
    document.body,
  );
}

/**
 * Shows `content` while `children` are hovered or focused, or after a tap. The tooltip is visual only:
 * `children` need an accessible name.
 */
export function PlainTooltip({ content, children, className, ...element }: PlainTooltipProps) {
  const [trigger, setTrigger] = useState<Element>();
  const [close] = useState(() => () => setTrigger(undefined));

  const show = ({ currentTarget }: SyntheticEvent) => setTrigger(currentTarget);
  const showByMouse = (event: PointerEvent) => event.pointerType === 'mouse' && show(event);
  const closeByMouse = (event: PointerEvent) => event.pointerType === 'mouse' && close();
  // Inside a link or a button, a tap activates that element instead.
  const showByTap = (event: MouseEvent) => event.currentTarget.closest(PRESSABLE) || show(event);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: tooltip text is visual only
    // biome-ignore lint/a11y/useKeyWithClickEvents: tooltip text is visual only
    <span
      {...element}
      className={classNames('PlainTooltip--trigger', className)}
      onPointerEnter={showByMouse}
      onPointerLeave={closeByMouse}
      onFocus={show}
      onBlur={close}
      onClick={showByTap}
    >
      {children}
      {trigger && (
        <Bubble trigger={trigger} onClose={close}>
          {content}
        </Bubble>
      )}
    </span>
  );
}
