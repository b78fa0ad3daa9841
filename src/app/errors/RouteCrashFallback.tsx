import { useEffect } from 'react';
import { ModalStore } from '@/stores/ModalStore';
import { ServerError } from './ServerError';

/** A screen often crashes because its code is of an older build than the page: the version modal offers the reload. */
export function RouteCrashFallback() {
  useEffect(() => {
    ModalStore.pending('version');
  });
  return <ServerError />;
}
