import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { isError, toResult } from '@/services/AppError';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;
/** Scroll events closer together than this belong to one movement. */
const SCROLL_GAP = 200;

interface Options {
  /** How many items the list shows. */
  count: number;
  onEndReached?: () => unknown;
  /** Runs after each load that didn't fail. */
  onLoaded?: () => void;
}

export interface ListEnd {
  isLoading: boolean;
  /** Whether everything there is has been loaded, as far as the list knows. */
  isOver: boolean;
  /** How many loads have succeeded. */
  loads: number;
  /** Why the last load failed; it stays until one succeeds. */
  failure: unknown;
  load: () => Promise<void>;
  /** What the end of the list calls when it comes into view; nothing while it has to wait. */
  onIntersect: (() => Promise<void>) | undefined;
}

/** Waits after a failed load, so that a service that is down isn't asked without pause. A new scroll ends the wait. */
function usePause(isPaused: boolean, failures: number, goOn: () => void) {
  const end = useEffectEvent(goOn);

  useEffect(() => {
    if (!isPaused) return undefined;
    const pause = Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE);
    const timer = setTimeout(() => end(), pause);
    let lastScroll = Date.now();
    const followScroll = () => {
      if (Date.now() - lastScroll > SCROLL_GAP) end();
      lastScroll = Date.now();
    };
    // Scrolling inside a dialog is heard on the way down only.
    const options = { capture: true, passive: true };
    window.addEventListener('scroll', followScroll, options);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('scroll', followScroll, options);
    };
  }, [isPaused, failures]);
}

/**
 * Loads more whenever the end of a list is in view: one load at a time, until one adds nothing. A load fails when it
 * raises or answers an error value.
 */
export function useEndReached({ count, onEndReached, onLoaded }: Options): ListEnd {
  const [phase, setPhase] = useState<'ready' | 'loading' | 'paused' | 'over'>('ready');
  const [failure, setFailure] = useState<unknown>();
  const [failures, setFailures] = useState(0);
  const [loads, setLoads] = useState(0);
  const [knownCount, setKnownCount] = useState(count);
  const isLoading = useRef(false);
  const latestCount = useRef(count);

  // Whatever brought new items, there may be more behind them.
  if (count !== knownCount) {
    setKnownCount(count);
    if (phase === 'over') setPhase('ready');
  }
  useLayoutEffect(() => {
    latestCount.current = count;
  }, [count]);
  usePause(phase === 'paused', failures, () => setPhase('ready'));

  const load = async () => {
    if (isLoading.current) return;
    isLoading.current = true;
    setPhase('loading');
    const before = latestCount.current;
    const [raised, answer] = await toResult((async () => onEndReached?.())());
    isLoading.current = false;
    const reason = raised ?? (isError(answer) || answer instanceof Error ? answer : undefined);
    setFailure(reason);
    if (reason) {
      console.error('A list could not load more', reason);
      setFailures((times) => times + 1);
      setPhase('paused');
    } else {
      onLoaded?.();
      setFailures(0);
      setLoads((times) => times + 1);
      setPhase(latestCount.current === before ? 'over' : 'ready');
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
