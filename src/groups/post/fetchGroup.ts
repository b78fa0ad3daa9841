import { address } from '@/lib/address';
import type { ErrorValue } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import type { SharingPostDetail } from '@/services/groups/Group';
import { isExperienceId } from '../experience/isExperienceId';

export type GroupId = number | string;

export function fetchGroup(id: GroupId): Promise<SharingPostDetail | ErrorValue> {
  return networkClient.get(isExperienceId(id) ? address`experiences/${id}` : address`sharingPost/${id}`);
}
