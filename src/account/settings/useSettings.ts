import { useEffect } from 'react';
import { useOnPageFocus } from '@/kit/hooks/useOnPageFocus';
import type { ScreenProps } from '@/ui/page/Screen';
import { SettingStore } from './SettingStore';

/**
 * Loads the settings for a screen, which shows no field before they are there. What was changed before and not saved is still
 * there. To be used by an observer.
 */
export function useSettings(): Pick<ScreenProps, 'isWaiting' | 'failure' | 'onRetry'> {
  useEffect(() => {
    void SettingStore.load();
  }, []);
  useOnPageFocus(SettingStore.load);
  const { status, failure, get } = SettingStore;
  return {
    isWaiting: status === 'PENDING',
    failure: status === 'ERROR' && failure,
    onRetry: get,
  };
}
