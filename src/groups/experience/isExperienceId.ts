import { isExperience } from '@/services/groups/isExperience';
import { UserStore } from '@/stores/UserStore';
import type { GroupId } from '../post/fetchGroup';

export const isExperienceId = (id: GroupId): boolean => isExperience(Number(id), UserStore.configurations);
