import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { canGoBack } from '@/device/backHandlers';
import { isBackNavigation } from '@/device/historyEntries';
import { CreateStore } from './CreateStore';

/** Skips the form on back navigation after the group was created. The component must be an observer. */
export function useSkipFinishedForm(): boolean {
  const navigate = useNavigate();
  const isOver = CreateStore.isDone && isBackNavigation() && canGoBack();
  useEffect(() => {
    if (isOver) navigate(-1);
    else CreateStore.set('isDone', false);
  }, [isOver, navigate]);
  return isOver;
}
