import { observer } from 'mobx-react-lite';
import { type ComponentType, type ReactNode, useState } from 'react';
import { PostStore } from '@/groups/PostStore';
import { runtimeKey, type TextKey } from '@/i18n/Texts';
import { translate } from '@/i18n/Translate';
import { BanknoteIcon } from '@/icons/BanknoteIcon';
import { CalendarIcon } from '@/icons/CalendarIcon';
import { CheckCircleIcon } from '@/icons/CheckCircleIcon';
import { ChevronDownIcon } from '@/icons/ChevronDownIcon';
import { ChevronUpIcon } from '@/icons/ChevronUpIcon';
import { GroupsIcon } from '@/icons/GroupsIcon';
import type { IconProps } from '@/icons/IconFrame';
import { PauseIcon } from '@/icons/PauseIcon';
import { PersonAddIcon } from '@/icons/PersonAddIcon';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { isMoneyLike, Money } from '@/lib/Money';
import { ModalStore } from '@/stores/ModalStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { pluralKey } from '../pluralKey';
import { OfferPanel } from './OfferPanel';
import './FreeMonthsPostBanner.css';

type Promotion = Exclude<typeof PostStore.freeMonths, false>;

interface Stage {
  icon?: ComponentType<IconProps>;
  color?: 'yellow' | 'red';
  /** Dialog that the button opens. */
  opens?: 'sharePost' | 'postRequests';
  press?: () => unknown;
}

/** A formatted amount, or the key of a text that `Text` translates. */
const amountOf = ({ amount }: Promotion) =>
  isMoneyLike(amount) ? Money.toString(amount) : 'F4E.PostBanner.share';

/** Stages of a group in the promotion, by `bannerStatus`. */
const stages: Partial<Record<string, Stage>> = {
  group_not_complete: { icon: PersonAddIcon, opens: 'sharePost' },
  pending_requests: { icon: PersonAddIcon, opens: 'postRequests' },
  group_complete: { icon: GroupsIcon },
  progress: { icon: CalendarIcon },
  paused: { icon: PauseIcon, color: 'yellow' },
  redeem: { icon: BanknoteIcon, press: () => PostStore.redeemFreeMonth() },
  expired: { icon: CheckCircleIcon, press: () => PostStore.hideFreeMonths() },
  banned: { color: 'red' },
};

const Description = observer(function Description({
  status,
  promotion,
}: {
  status: string;
  promotion: Promotion;
}) {
  const { days, redeemCounter, termsLink } = promotion;
  const amount = amountOf(promotion);
  if (status === 'group_not_complete')
    return (
      <Text
        id={`F4E.PostBanner.group_not_complete.Description.${pluralKey(redeemCounter)}`}
        inject={[amount, redeemCounter || '']}
      />
    );
  if (status === 'progress')
    return days === undefined ? null : (
      <Text id={`F4E.PostBanner.progress.Description.${pluralKey(days)}`} inject={[days, amount]} />
    );
  if (status === 'banned')
    return (
      <Text
        id="F4E.PostBanner.banned.description"
        inject={['F4E.PostBanner.tos']}
        link={termsLink ?? 'freeMonths'}
      />
    );
  return <Text id={runtimeKey(`F4E.PostBanner.${status}.description`)} />;
});

function DayCount({ status, days }: { status: 'progress' | 'paused'; days: number }) {
  const label: TextKey =
    status === 'paused'
      ? 'F4E.PostBanner.countdown.top.paused'
      : `F4E.PostBanner.countdown.top.progress.${pluralKey(days)}`;
  return (
    <p className="FreeMonthsPostBanner--days">
      <Text id={label} />
      <b>
        <Text id={`F4E.PostBanner.countdown.Timer.${pluralKey(days)}`} inject={[days]} />
      </b>
    </p>
  );
}

/** Button for the next step. While the promotion is in progress or paused, the number of days instead. */
function NextStep({ status, stage, days }: { status: string; stage: Stage; days: number | undefined }) {
  if (status === 'progress' || status === 'paused')
    return days === undefined ? null : <DayCount status={status} days={days} />;
  const { opens, press } = stage;
  const onPress = opens ? ModalStore.has(opens) && (() => ModalStore.pending(opens)) : press;
  return onPress ? (
    <Button
      title={runtimeKey(`F4E.PostBanner.${status}.button`)}
      color={status === 'redeem' ? 'green' : 'white'}
      size="small"
      lower
      onPress={onPress}
    />
  ) : null;
}

/** On phones, a click on the title expands the details. */
const Foldable = observer(function Foldable({ title, children }: { title: ReactNode; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  const Arrow = isOpen ? ChevronUpIcon : ChevronDownIcon;
  return (
    <>
      <h2>
        <button
          type="button"
          className="FreeMonthsPostBanner--fold"
          aria-expanded={isOpen}
          title={translate('F4E.PostBanner.details')}
          onClick={() => setOpen(!isOpen)}
        >
          {title}
          <Arrow />
        </button>
      </h2>
      {isOpen && children}
    </>
  );
});

/** Shows a group's owner the progress in the promotion "Free for you" and the next step. */
const FreeMonthsPostBanner = observer(function FreeMonthsPostBanner() {
  const isWide = useIsWide();
  const promotion = PostStore.freeMonths;
  if (!promotion) return null;
  const { bannerStatus, days } = promotion;
  const status = bannerStatus === 'invalid' ? 'banned' : (bannerStatus ?? '');
  const stage = stages[status];
  // This version has no texts for an unknown status.
  if (!stage) return null;

  const Icon = stage.icon;
  const title = (
    <Text
      id={runtimeKey(`F4E.PostBanner.${status}.title`)}
      inject={status === 'redeem' && [amountOf(promotion)]}
    />
  );
  // Members can't be invited until the group is approved.
  const next = !PostStore.isInReview && <NextStep status={status} stage={stage} days={days} />;
  const description = <Description status={status} promotion={promotion} />;
  return isWide ? (
    <OfferPanel
      color={stage.color}
      text={
        <div className="FreeMonthsPostBanner--said">
          {Icon && <Icon className="FreeMonthsPostBanner--icon" />}
          <div>
            <h2>{title}</h2>
            {description}
          </div>
        </div>
      }
    >
      {next}
    </OfferPanel>
  ) : (
    <OfferPanel
      color={stage.color}
      text={
        <Foldable title={title}>
          {description}
          {next}
        </Foldable>
      }
    />
  );
});

export default FreeMonthsPostBanner;
