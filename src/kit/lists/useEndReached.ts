import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { isError, toResult } from '@/services/AppError';

const FIRST_PAUSE_MS = 1000;
const MAX_PAUSE_MS = 30_000;
/** Scroll events less than this many ms apart belong to the same gesture. */
const MAX_SCROLL_GAP_MS = 200;

interface Options {
  count: number;
  onEndReached?: () => unknown;
  onLoaded?: () => void;
}

export interface ListEnd {
  isLoading: boolean;
  /** True if nothing more can be loaded: after a load without new items, or without `onEndReached`. */
  isOver: boolean;
  loads: number;
  failure: unknown;
  load: () => Promise<void>;
  /** To be called when the end of the list comes into view. Undefined while loading or waiting. */
  onIntersect: (() => Promise<void>) | undefined;
}

/** Waits after a failed load, longer after each further failure. A new scroll gesture ends the wait. */
function useRetryDelay(isPaused: boolean, failures: number, onEnd: () => void) {
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (!isPaused) return undefined;
    const pause = Math.min(FIRST_PAUSE_MS * 2 ** (failures - 1), MAX_PAUSE_MS);
    const timer = setTimeout(() => end(), pause);
    let lastScroll = Date.now();
    const followScroll = () => {
      if (Date.now() - lastScroll > MAX_SCROLL_GAP_MS) end();
      lastScroll = Date.now();
    };
    // Scroll events inside a dialog don't bubble.
    const options = { capture: true, passive: true };
    window.addEventListener('scroll', followScroll, options);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('scroll', followScroll, options);
    };
  }, [isPaused, failures]);
}

/**
 * Loads more items while the end of a list is in view. Sends one request at a time, until a response adds no
 * items. A load fails when it throws or returns an error value.
 */
export function useEndReached({ count, onEndReached, onLoaded }: Options): ListEnd {
  const [phase, setPhase] = useState<'ready' | 'loading' | 'paused' | 'over'>('ready');
  const [failure, setFailure] = useState<unknown>();
  const [failures, setFailures] = useState(0);
  const [loads, setLoads] = useState(0);
  const [knownCount, setKnownCount] = useState(count);
  const isLoading = useRef(false);
  const latestCount = useRef(count);

  // Items may have been added by other means. There may be more after them.
  if (count !== knownCount) {
    setKnownCount(count);
    if (phase === 'over') setPhase('ready');
  }
  useLayoutEffect(() => {
    latestCount.current = count;
  }, [count]);
  useRetryDelay(phase === 'paused', failures, () => setPhase('ready'));

  const load = async () => {
    if (isLoading.current) return;
    isLoading.current = true;
    setPhase('loading');
    const countBefore = latestCount.current;
    const [thrownError, result] = await toResult((async () => onEndReached?.())());
    isLoading.current = false;
    const reason = thrownError ?? (isError(result) || result instanceof Error ? result : undefined);
    setFailure(reason);
    if (reason) {
      console.error('A list could not load more', reason);
      setFailures((times) => times + 1);
      setPhase('paused');
    } else {
      onLoaded?.();
      setFailures(0);
      setLoads((times) => times + 1);
      setPhase(latestCount.current === countBefore ? 'over' : 'ready');
    }
  };

  return {
    isLoading: phase === 'loading',
    isOver: phase === 'over' || !onEndReached,
    loads,
    failure,
    load,
    onIntersect: phase === 'ready' && onEndReached ? load : undefined,
  };
}
