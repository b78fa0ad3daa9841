import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { MomentStore } from '@/kit/MomentStore';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { fullNameOf } from '@/kit/people/fullNameOf';
import { colorNamed } from '@/kit/theme';
import { urlPath } from '@/lib/urls';
import { hasPaidBefore } from '@/services/groups/hasPaidBefore';
import { SharingCardFrame } from '../cards/SharingCardFrame';
import type { SharingCardProps } from '../cards/SharingCardProps';
import { usePaidPeriod } from '../data/usePaidPeriod';
import { useOpenInfoPanel } from '../people/infoPanelState';
import { EarnedAmount, PaidAmount } from './amounts';
import { type Fact, groupFacts, hasAmount, isOfRenewal } from './groupFacts';
import type { OwnGroup, OwnTab } from './OwnGroup';
import { useMineTexts } from './useMineTexts';
import './GroupCard.css';

/** Formats a date like "5 Mar 2026", in this order for every language. */
const formatDate = (date: string | undefined): string =>
  date
    ? MomentStore.e(date)
        .format('D MMM YYYY')
        .replace(/ \p{L}/gu, (start) => start.toUpperCase())
    : '--';

const FactLine = observer(function FactLine({ fact }: { fact: Fact }) {
  const { t } = useMineTexts();
  const { name, text, date, tone = 'violet' } = fact;
  return (
    <Line name={t(name)}>
      <span style={{ color: colorNamed(tone) }}>{text ? t(text) : formatDate(date)}</span>
    </Line>
  );
});

const Line = ({ name, children }: { name: string; children: ReactNode }) => (
  <div>
    <dt>{name}</dt>
    <dd>{children}</dd>
  </div>
);

function Joiners({ details: { totalSlots, freeSlots } }: OwnGroup) {
  const { t } = useMineTexts();
  if (freeSlots === undefined) return null;
  return (
    <Line name={t('GroupCard.joiners')}>
      {totalSlots - freeSlots} {t('GroupCard.joinersDescription')} {totalSlots}
    </Line>
  );
}

interface GroupCardProps extends Pick<SharingCardProps, 'secretStatus'> {
  tab: OwnTab;
  group: OwnGroup;
  ratings?: number | undefined;
}

export function GroupCard({ tab, group, ratings, secretStatus }: GroupCardProps) {
  const navigateToUrl = useNavigateToUrl();
  const { t } = useMineTexts();
  const { details, admin } = group;
  const { price, fee } = details;
  const postUrl = urlPath`/post/${details.id}`;
  const openInfoPanel = useOpenInfoPanel();
  const period = usePaidPeriod(details);
  const isOnce = period === 'once';
  const isEnded = details.status === 'ended';
  const openAdmin = () => openInfoPanel({ userId: admin.id, sharingPostId: details.id, trust: admin.trust });

  return (
    <SharingCardFrame
      kind="group-card"
      title={details.title || t('GroupCard.unnamed')}
      cover={details.image}
      secretStatus={isOnce ? undefined : secretStatus}
      postUrl={postUrl}
      admin={{
        fullName: fullNameOf(admin),
        profileUrl: urlPath`/profile/${admin.id}`,
        profilePictureUrl: admin.image,
        trust: admin.trust,
        ratings,
      }}
      onPress={isEnded ? undefined : () => navigateToUrl(postUrl)}
      onClickAdmin={isEnded ? undefined : openAdmin}
      isFaded={isEnded}
    >
      <div className="GroupCard">
        {price &&
          fee &&
          hasAmount(tab, group) &&
          (tab === 'created' ? (
            <EarnedAmount {...details} price={price} fee={fee} period={period} />
          ) : (
            <PaidAmount
              {...details}
              price={price}
              fee={fee}
              isRenewal={tab === 'joined' || hasPaidBefore(group.me)}
              period={period}
            />
          ))}
        <dl>
          {tab === 'created' && <Joiners {...group} />}
          {groupFacts[tab](group)
            .filter((fact) => !isOnce || !isOfRenewal(fact))
            .map((fact) => (
              <FactLine key={fact.name} fact={fact} />
            ))}
        </dl>
      </div>
    </SharingCardFrame>
  );
}
