import type { Configurations } from '../records';
import { remoteSettings } from '../remoteSettings';

/**
 * Whether a group is a live lesson. The ids are in the remote settings. Live lessons have a separate API and
 * are paid once.
 */
export const isExperience = (id: number, configurations: Configurations | null | undefined): boolean =>
  remoteSettings.json<number[]>(configurations, 'frontEnd.experiences', [])?.includes(id) ?? false;
