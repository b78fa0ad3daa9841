import { useEffect } from 'react';
import type { TrackingRecord } from '@/stores/attribution/keptAttribution';
import { TrackingStore } from '@/stores/TrackingStore';

interface Props<Name extends keyof TrackingRecord> {
  name: Name;
  value: TrackingRecord[Name];
}

/** Keeps one value of where the guest came from, in its turn after the link that is being read. */
export function TrackingValue<Name extends keyof TrackingRecord>({ name, value }: Props<Name>) {
  // Compared as text, so that an equal record given anew isn't stored again.
  const text = JSON.stringify(value);
  useEffect(() => {
    void TrackingStore.keep(name, JSON.parse(text));
  }, [name, text]);
  return null;
}
