import { useEffect, useRef, useState } from 'react';
import { openWindow } from '@/device/openWindow';
import { isNative } from '@/device/platform';
import { useProofTexts, useReportFailure } from '../useProofTexts';
import { type BankFailure, type BankState, connectBank } from './connectBank';

const FEATURES = 'popup,width=600,height=600';

/** The user's way through the bank, one at a time. */
export function useBankLink() {
  const { t } = useProofTexts();
  const { say } = useReportFailure();
  const [state, setState] = useState<BankState>({ phase: 'idle' });
  const way = useRef<AbortController>(undefined);

  useEffect(() => () => way.current?.abort(), []);

  const show = (next: BankState) => {
    setState(next);
    if (next.phase === 'idle' && next.failure) say(next.failure);
  };

  const leave = (failure?: BankFailure) => {
    way.current?.abort();
    show({ phase: 'idle', failure });
  };

  /** Call it in the press itself: browsers refuse a window that comes later. */
  const connect = (institutionId: string) => {
    leave();
    const control = new AbortController();
    way.current = control;
    const page = isNative() ? undefined : openWindow(t('BankTransactionFlow.opening'), FEATURES);
    void connectBank({ institutionId, page, show, signal: control.signal });
  };

  return { state, connect, leave };
}

export type BankLinking = ReturnType<typeof useBankLink>;
