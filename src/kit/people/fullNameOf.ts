import type { UserInfo } from '@/services/records';

/** The name of somebody, as far as it is known. */
export const fullNameOf = ({ name, surname }: Partial<Pick<UserInfo, 'name' | 'surname'>>): string =>
  [name, surname].filter(Boolean).join(' ');
