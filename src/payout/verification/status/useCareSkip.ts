import { useEffect } from 'react';
import { pageStorage } from '@/device/pageStorage';
import { useParameters } from '@/kit/hooks/useParameters';
import { RequirementsStore } from '@/stores/money/RequirementsStore';

const KEY = 'skipAddressUrgencyForCustomerCare';

/** Lets customer care skip the verification on devices where the page was once opened with `?skip=1`. */
export function useCareSkip() {
  const isRequested = useParameters().text('skip') === '1';
  useEffect(() => {
    if (isRequested) pageStorage.set(KEY, 'true');
  }, [isRequested]);
  return {
    canSkip: isRequested || pageStorage.get(KEY) === 'true',
    skip: () => RequirementsStore.set('requirements', []),
  };
}
