import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { ProfileIcon } from '@/icons/ProfileIcon';
import { StarOutlineIcon } from '@/icons/StarOutlineIcon';
import { MvTrustLinearProgress } from '@/kit/people/MvTrustLinearProgress';
import { UserStore } from '@/stores/UserStore';
import { Text } from '@/ui/text/Text';
import { type Mission, progressOf } from './missionKinds';
import './TrustSummary.css';

const Progress = ({ icon, share, children }: { icon: ReactNode; share: number; children: ReactNode }) => (
  <label>
    {icon}
    <span>{children}</span>
    <progress max={100} value={share} />
  </label>
);

export const TrustSummary = observer(function TrustSummary({ missions }: { missions: readonly Mission[] }) {
  const { profile, all } = progressOf(missions);
  return (
    <section className="TrustSummary">
      <div>
        <h2>
          <Text id="AccountTrust.trustLevelTitle" />
        </h2>
        <p>
          <Text id="AccountTrust.trustLevelDescription" />
        </p>
        <MvTrustLinearProgress
          variant="static"
          value={UserStore.user.trust ?? 0}
          aria-label={LanguageStore.get('AccountTrust.trustLevelTitle')}
        />
      </div>
      <div>
        {profile && (
          <Progress icon={<ProfileIcon />} share={profile.share}>
            <Translate
              name="AccountTrust.progressProfile"
              values={{ value: `${Math.ceil(profile.share)}%` }}
            />
          </Progress>
        )}
        {all && (
          <Progress icon={<StarOutlineIcon />} share={all.share}>
            <Translate name="AccountTrust.progressMissions" values={{ value: all.done }} />
          </Progress>
        )}
      </div>
    </section>
  );
});
