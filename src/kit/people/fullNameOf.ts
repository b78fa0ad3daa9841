import type { UserInfo } from '@/services/records';

export const fullNameOf = ({ name, surname }: Partial<Pick<UserInfo, 'name' | 'surname'>>): string =>
  [name, surname].filter(Boolean).join(' ');
