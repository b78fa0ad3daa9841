import { isExperience } from '@/services/groups/isExperience';
import { UserStore } from '@/stores/UserStore';
import type { GroupId } from '../post/fetchGroup';

/** Whether a group is an experience, whose data lie elsewhere. */
export const isExperienceId = (id: GroupId): boolean => isExperience(Number(id), UserStore.configurations);
