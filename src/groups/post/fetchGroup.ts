import { urlPath } from '@/lib/urls';
import { AppError, type ErrorValue, isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';
import type { SharingPostDetail } from '@/services/groups/Group';
import { readGroup } from '@/services/groups/readGroup';
import { isExperienceId } from '../experience/isExperienceId';

export type GroupId = number | string;

export async function fetchGroup(id: GroupId): Promise<SharingPostDetail | ErrorValue> {
  const path = isExperienceId(id) ? urlPath`experiences/${id}` : urlPath`sharingPost/${id}`;
  const response = await networkClient.get<SharingPostDetail | null>(path);
  return isError(response) ? response : (readGroup(response) ?? AppError.create());
}
