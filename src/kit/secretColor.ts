import type { ColorName } from '@/kit/theme';
import type { SecretStatus } from '@/services/groups/Group';

/** Colour for the status of credentials; grey if they are untested. */
export const secretColor = (status: SecretStatus | undefined): ColorName =>
  status === 'VALID' ? 'green' : status === 'WRONG' ? 'red' : 'gray';
