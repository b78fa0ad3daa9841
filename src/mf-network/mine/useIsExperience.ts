import { useConfigurations } from '@/kit/data/userHooks';
import { remoteSettings } from '@/services/remoteSettings';

/** Whether a group is one of those that the operator lists as live lessons. */
export function useIsExperience(id: number): boolean {
  const { data } = useConfigurations({ suspense: false });
  return remoteSettings.json<number[]>(data, 'frontEnd.experiences', [])?.includes(id) ?? false;
}
