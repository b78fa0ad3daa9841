import type { FulfilledReactPromise, PendingReactPromise, RejectedReactPromise } from 'react';

/**
 * Promise with the `status` field that React's `use` reads: one that has already resolved doesn't suspend the
 * component.
 */
export type TrackedPromise<Value = unknown> =
  PendingReactPromise<Value> | FulfilledReactPromise<Value> | RejectedReactPromise<Value>;

export function trackPromise<Value>(promise: Promise<Value>): TrackedPromise<Value> {
  const tracked = Object.assign(promise, { status: 'pending' as const });
  tracked.then(
    (value) => void Object.assign(tracked, { status: 'fulfilled', value }),
    (reason) => void Object.assign(tracked, { status: 'rejected', reason }),
  );
  return tracked;
}

/** For components that call `use` with nothing to wait for. */
export const RESOLVED: TrackedPromise = Object.assign(Promise.resolve(), {
  status: 'fulfilled' as const,
  value: undefined,
});
