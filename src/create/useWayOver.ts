import { useEffect } from 'react';
import { useNavigate } from 'react-router';
import { hasPageBefore } from '@/device/backSteps';
import { isOnWayBack } from '@/device/pageTrail';
import { CreateStore } from './CreateStore';

/** Whoever has created a group and goes back passes over the way to it. To be used by an observer. */
export function useWayOver(): boolean {
  const navigate = useNavigate();
  const isOver = CreateStore.isDone && isOnWayBack() && hasPageBefore();
  useEffect(() => {
    if (isOver) navigate(-1);
    else CreateStore.set('isDone', false);
  }, [isOver, navigate]);
  return isOver;
}
