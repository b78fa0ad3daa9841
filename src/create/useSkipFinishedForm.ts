import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { canGoBack } from '@/device/backHandlers';
import { isBackNavigation } from '@/device/historyEntries';
import { CreateStore } from './CreateStore';

/** Whoever has created a group and goes back passes over the way to it. To be used by an observer. */
export function useSkipFinishedForm(): boolean {
  const navigate = useNavigate();
  const isOver = CreateStore.isDone && isBackNavigation() && canGoBack();
  useEffect(() => {
    if (isOver) navigate(-1);
    else CreateStore.set('isDone', false);
  }, [isOver, navigate]);
  return isOver;
}
