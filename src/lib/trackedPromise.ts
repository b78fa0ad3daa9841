import type { FulfilledReactPromise, PendingReactPromise, RejectedReactPromise } from 'react';

/** A promise that says how it stands, as React's `use` reads it: what is there holds no screen back. */
export type TrackedPromise<Value = unknown> =
  PendingReactPromise<Value> | FulfilledReactPromise<Value> | RejectedReactPromise<Value>;

export function trackPromise<Value>(promise: Promise<Value>): TrackedPromise<Value> {
  const arrival = Object.assign(promise, { status: 'pending' as const });
  arrival.then(
    (value) => void Object.assign(arrival, { status: 'fulfilled', value }),
    (reason) => void Object.assign(arrival, { status: 'rejected', reason }),
  );
  return arrival;
}

/** For a screen that has nothing to wait for. It calls `use` all the same: React wants it called every time. */
export const RESOLVED: TrackedPromise = Object.assign(Promise.resolve(), {
  status: 'fulfilled' as const,
  value: undefined,
});
