import { observer } from 'mobx-react-lite';
import { HostLink } from '@/kit/buttons/HostLink';
import { UserAvatar } from '@/kit/people/UserAvatar';
import { Money } from '@/lib/Money';
import { useTexts } from '../useTexts';
import { AdminFullName } from './AdminFullName';
import { FrequencyLabel } from './FrequencyLabel';
import { JoinersAvatarGroup } from './JoinersAvatarGroup';
import { SecretStatusTitle } from './SecretStatusTitle';
import type { SharingCardProps } from './SharingCardProps';
import { useCardPress } from './useCardPress';
import './CompactSharingCard.css';

const MOST_FACES = 2;

/** A group in a list of phones: a press anywhere on it opens the group, one on the photo tells of who runs it. */
export const CompactSharingCard = observer(function CompactSharingCard(card: SharingCardProps) {
  const { title, postUrl, price, discounted, frequency, freeAvailability, secretStatus, admin, joiners } =
    card;
  const { t } = useTexts();
  const { run, isBusy } = useCardPress(card);
  const isFull = freeAvailability === 0;

  return (
    <article
      className="CompactSharingCard"
      data-kind="sharing-card"
      data-href={postUrl}
      data-full={(isFull && !card.noOpacity) || undefined}
      aria-busy={isBusy || undefined}
    >
      <div className="CompactSharingCard--head">
        <span className="CompactSharingCard--avatar">
          <UserAvatar {...admin} onClick={card.onClickAdmin} />
        </span>
        <div className="CompactSharingCard--names">
          <h3>
            <HostLink to={postUrl} navigateToUrl={run} className="CompactSharingCard--link" title={title}>
              <SecretStatusTitle title={title} secretStatus={secretStatus} />
            </HostLink>
          </h3>
          <AdminFullName {...admin} />
        </div>
      </div>
      <span className="CompactSharingCard--joiners">
        <JoinersAvatarGroup joiners={joiners} max={MOST_FACES} />
      </span>
      <div className="CompactSharingCard--foot">
        <p>
          <b data-discounted={discounted || undefined}>{Money.toString(price)}</b>{' '}
          <small>
            <FrequencyLabel variant={frequency} discounted={discounted} />
          </small>
        </p>
        <p>
          <b data-none={isFull || undefined}>{freeAvailability}</b>{' '}
          <small>{t('SharingCard.free-availability')}</small>
        </p>
      </div>
    </article>
  );
});
