import { observer } from 'mobx-react-lite';
import { Money } from '@/lib/Money';
import { useTexts } from '../useTexts';
import { FrequencyLabel } from './FrequencyLabel';
import { GroupFrame } from './GroupFrame';
import { JoinersAvatarGroup } from './JoinersAvatarGroup';
import type { SharingCardProps } from './SharingCardProps';
import { useCardPress } from './useCardPress';
import './CompactSharingCard.css';

const MAX_AVATARS = 2;

/** Group card in lists on phones. The home page's rows have `SharingCard` there, too. */
export const CompactSharingCard = observer(function CompactSharingCard(card: SharingCardProps) {
  const { price, discounted, frequency, freeAvailability, joiners } = card;
  const { t } = useTexts();
  const { run, isBusy } = useCardPress(card);
  const isFull = freeAvailability === 0;

  return (
    <GroupFrame {...card} onPress={run} isBusy={isBusy} isFaded={isFull && !card.noOpacity}>
      <span className="CompactSharingCard--joiners">
        <JoinersAvatarGroup joiners={joiners} max={MAX_AVATARS} />
      </span>
      <div className="CompactSharingCard--foot">
        <p>
          <b data-discounted={discounted || undefined}>{Money.toString(price)}</b>
          {frequency !== 'once' && (
            <small>
              {' / '}
              <FrequencyLabel variant={frequency} discounted={discounted} />
            </small>
          )}
        </p>
        <p>
          <b data-none={isFull || undefined}>{freeAvailability ?? '–'}</b>{' '}
          <small>{t('SharingCard.free-availability', { count: freeAvailability ?? 0 })}</small>
        </p>
      </div>
    </GroupFrame>
  );
});
