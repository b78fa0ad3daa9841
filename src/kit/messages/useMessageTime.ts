import { useEffect, useEffectEvent, useRef, useState } from 'react';

export interface MessageTime {
  isOpen: boolean;
  /** Until it asks to be closed, in milliseconds. */
  time: number;
  onClose?: () => void;
  /** A new value, such as the next message, begins the time anew. */
  restartBy?: unknown;
}

/**
 * Lets a message go by itself: after its time, though not while it is pointed at, or when something else is pressed. The
 * answer is for the element that shows it.
 */
export function useMessageTime({ isOpen, time, onClose, restartBy }: MessageTime) {
  const message = useRef<HTMLDivElement>(null);
  const [isHeld, setHeld] = useState(false);
  const close = useEffectEvent(() => onClose?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: each message has its own time
  useEffect(() => {
    if (!isOpen || isHeld) return undefined;
    const timer = setTimeout(close, time);
    return () => clearTimeout(timer);
  }, [isOpen, isHeld, time, restartBy]);

  useEffect(() => {
    if (!isOpen) return undefined;
    const closeByPress = ({ target }: Event) => {
      if (!message.current?.contains(target as Node)) close();
    };
    // By keyboard, or dropped on its field, a file comes without a press.
    const closeByFile = ({ target }: Event) => {
      if ((target as HTMLInputElement).type === 'file') close();
    };
    // On the way down: the press that has just opened the message is on its way up by now.
    document.addEventListener('pointerdown', closeByPress, true);
    document.addEventListener('change', closeByFile, true);
    return () => {
      document.removeEventListener('pointerdown', closeByPress, true);
      document.removeEventListener('change', closeByFile, true);
      // What has gone isn't left by the pointer.
      setHeld(false);
    };
  }, [isOpen]);

  return {
    ref: message,
    onPointerEnter: () => setHeld(true),
    onPointerLeave: () => setHeld(false),
  };
}
