import { useEffect } from 'react';
import type { TrackingRecord } from '@/stores/attribution/attributionUpdate';
import { TrackingStore } from '@/stores/TrackingStore';

interface Props<Name extends keyof TrackingRecord> {
  name: Name;
  value: TrackingRecord[Name];
}

/** Stores one value of the guest's record in `TrackingStore`. */
export function TrackingValue<Name extends keyof TrackingRecord>({ name, value }: Props<Name>) {
  // Compared as JSON, so that an equal object doesn't store the value again.
  const json = JSON.stringify(value);
  useEffect(() => {
    void TrackingStore.save(name, JSON.parse(json));
  }, [name, json]);
  return null;
}
