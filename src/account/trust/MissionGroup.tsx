import { useId, useState } from 'react';
import { TextButton } from '@/ui/buttons/TextButton';
import { Tooltip } from '@/ui/overlays/Tooltip';
import { Text } from '@/ui/text/Text';
import { MissionRow } from './MissionRow';
import { type Mission, type MissionKind, missionsOfKind } from './missionKinds';
import './MissionGroup.css';

const COLLAPSED_COUNT = 4;

const names = { MISSION: 'missions', ACHIEVEMENT: 'achievements', MALUS: 'malus' } as const;

export function MissionGroup({ kind, missions }: { kind: MissionKind; missions: readonly Mission[] }) {
  const [isExpanded, setExpanded] = useState(false);
  const listId = useId();
  const groupMissions = missionsOfKind(missions, kind);
  const name = names[kind];
  return (
    <section className="MissionGroup">
      <Tooltip
        icon
        title={`AccountTrust.Tooltip.${name}Title`}
        description={`AccountTrust.Tooltip.${name}Description`}
      >
        <h2>
          <Text id={`AccountTrust.${name}Title`} />
        </h2>
      </Tooltip>
      <p>
        <Text id={`AccountTrust.${name}Description`} />
      </p>
      <ul id={listId}>
        {groupMissions.slice(0, isExpanded ? groupMissions.length : COLLAPSED_COUNT).map((mission) => (
          <li key={mission.missionName}>
            <MissionRow mission={mission} isMalus={kind === 'MALUS'} />
          </li>
        ))}
      </ul>
      {groupMissions.length > COLLAPSED_COUNT && (
        <TextButton
          id={`AccountTrust.${isExpanded ? 'showLess' : 'showMore'}`}
          fullWidth
          aria-expanded={isExpanded}
          aria-controls={listId}
          onPress={() => setExpanded(!isExpanded)}
        />
      )}
    </section>
  );
}
