import type { ColorName } from '@/kit/theme';
import type { SecretStatus } from '@/services/groups/Group';

/** How a verdict on credentials looks. What nobody has tried yet is grey. */
export const secretColor = (status: SecretStatus | undefined): ColorName =>
  status === 'VALID' ? 'green' : status === 'WRONG' ? 'red' : 'gray';
