import { MomentStore } from './MomentStore';

/** "3 hours ago". A future time counts as now, as the device's clock may be slow. */
export function timeAgo(time: string): string {
  const now = MomentStore.e();
  const date = MomentStore.e(time);
  return (date.isAfter(now) ? now : date).fromNow();
}
