import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { authorizedBank } from '@/device/bankResult';
import { openWindow } from '@/device/openWindow';
import { isNative } from '@/device/platform';
import { useWizard } from '../../useWizard';
import { useProofTexts, useReportFailure } from '../useProofTexts';
import { type BankFailure, type BankState, connectBank, resumeImport } from './connectBank';

const WINDOW_FEATURES = 'popup,width=600,height=600';

/**
 * Connects a bank account. A new connection replaces the previous one. The draft keeps it, so that users who go back
 * by mistake don't have to authorize it again. The calling component must be an observer.
 */
export function useBankLink() {
  const { t } = useProofTexts();
  const { showError } = useReportFailure();
  const wizard = useWizard();
  const [state, setState] = useState<BankState>(() => {
    const { bankRef: ref } = wizard.draft;
    return ref ? { phase: 'imported', ref } : { phase: 'idle' };
  });
  const connection = useRef<AbortController>(undefined);

  const show = (newState: BankState) => {
    setState(newState);
    wizard.updateDraft({ bankRef: newState.phase === 'imported' ? newState.ref : undefined });
    if (newState.phase === 'idle' || newState.phase === 'imported') authorizedBank.forget();
    if (newState.phase === 'idle' && newState.failure) showError(newState.failure);
  };

  const begin = () => {
    connection.current = new AbortController();
    return connection.current.signal;
  };
  const resume = useEffectEvent(() => {
    const ref = authorizedBank.get();
    if (ref && state.phase === 'idle') void resumeImport(ref, { show, signal: begin() });
  });
  useEffect(() => {
    resume();
    return () => connection.current?.abort();
  }, []);

  const leave = (failure?: BankFailure) => {
    connection.current?.abort();
    show({ phase: 'idle', failure });
  };

  /** Call it synchronously in a click handler: browsers block popups that open later. */
  const connect = (institutionId: string) => {
    leave();
    const signal = begin();
    const page = isNative() ? undefined : openWindow(t('BankTransactionFlow.opening'), WINDOW_FEATURES);
    void connectBank({ institutionId, page, show, signal });
  };

  return { state, connect, leave };
}

export type BankLinking = ReturnType<typeof useBankLink>;
