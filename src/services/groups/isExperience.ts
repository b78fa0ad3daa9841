import type { Configurations } from '../records';
import { remoteSettings } from '../remoteSettings';

/** The operator lists which groups are live lessons: their data lies elsewhere, and they are paid once. */
export const isExperience = (id: number, configurations: Configurations | null | undefined): boolean =>
  remoteSettings.json<number[]>(configurations, 'frontEnd.experiences', [])?.includes(id) ?? false;
