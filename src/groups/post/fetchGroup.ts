import { address } from '@/lib/address';
import { AppError, type ErrorValue, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import type { SharingPostDetail } from '@/services/groups/Group';
import { readGroup } from '@/services/groups/readGroup';
import { isExperienceId } from '../experience/isExperienceId';

export type GroupId = number | string;

export async function fetchGroup(id: GroupId): Promise<SharingPostDetail | ErrorValue> {
  const path = isExperienceId(id) ? address`experiences/${id}` : address`sharingPost/${id}`;
  const reply = await networkClient.get<SharingPostDetail | null>(path);
  return isError(reply) ? reply : (readGroup(reply) ?? AppError.create());
}
