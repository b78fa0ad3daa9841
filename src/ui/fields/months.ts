import { MomentStore } from '@/kit/MomentStore';
import { range } from '@/lib/range';

export const months = (): { label: string; value: number }[] =>
  range(1, 12).map((value) => {
    const name = MomentStore.e(new Date(2000, value - 1)).format('MMMM');
    return { label: name.charAt(0).toUpperCase() + name.slice(1), value };
  });
