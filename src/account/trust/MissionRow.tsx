import { observer } from 'mobx-react-lite';
import { AlertIcon } from '@/icons/AlertIcon';
import { CheckmarkIcon } from '@/icons/CheckmarkIcon';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { AppLink } from '@/ui/buttons/AppLink';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import type { Mission } from './missionKinds';
import { useMissionAction } from './useMissionAction';
import './MissionRow.css';

interface MissionRowProps {
  mission: Mission;
  isMalus: boolean;
}

export const MissionRow = observer(function MissionRow({ mission, isMalus }: MissionRowProps) {
  const { description, imagePath, points, completed } = mission;
  const action = useMissionAction(mission);
  const content = (
    <>
      <Image uri={imagePath} className="MissionRow--picture" contain />
      <span className="MissionRow--description">{description}</span>
      <span className="MissionRow--points">{String(points).replace('-', '−')} PT</span>
      <span className="MissionRow--badge" data-effect={completed ? Math.sign(points) : undefined}>
        {isMalus ? <AlertIcon /> : <CheckmarkIcon />}
        {completed && (
          <Text id={`AccountTrust.${isMalus ? 'malusApplies' : 'missionDone'}`} className="unseen" />
        )}
      </span>
      {action && !completed && <ChevronRightIcon className="MissionRow--way" />}
    </>
  );
  const row = { className: 'MissionRow', 'data-completed': completed };
  if (!action) return <div {...row}>{content}</div>;
  if ('to' in action) {
    return (
      <AppLink {...row} to={action.to}>
        {content}
      </AppLink>
    );
  }
  return (
    <button type="button" {...row} onClick={action.onPress}>
      {content}
    </button>
  );
});
