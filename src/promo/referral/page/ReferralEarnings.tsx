import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ReactNode, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate } from '@/i18n/Translate';
import { InfoIcon } from '@/icons/InfoIcon';
import { DashedInfoBox } from '@/kit/messages/DashedInfoBox';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { knownCurrency, Money, type MoneyLike } from '@/lib/Money';
import type { ReferralInfo } from '@/services/referral';
import { IconButton } from '@/ui/buttons/IconButton';
import { earningsBarPercent } from './earningsBarPercent';
import './ReferralEarnings.css';

interface SumProps {
  name: 'earned' | 'pending';
  amount: MoneyLike | undefined;
  maximum: MoneyLike | undefined;
  /** Rendered beside the title. */
  children?: ReactNode;
}

/** An amount, with a bar that shows its proportion of the maximum. */
const Sum = observer(function Sum({ name, amount, maximum, children }: SumProps) {
  return (
    <section className="ReferralEarnings--sum" data-pending={name === 'pending' || undefined}>
      <header>
        <h2>
          <Translate name={`ReferralEarnings.${name}`} />
          {children}
        </h2>
        <b>{Money.toString(amount ?? { value: 0, currency: knownCurrency(maximum?.currency) })}</b>
      </header>
      {maximum && (
        <div
          className="ReferralEarnings--bar"
          style={{ '--filled': `${earningsBarPercent(amount, maximum)}%` } as CSSProperties}
        >
          <span />
        </div>
      )}
    </section>
  );
});

const Help = observer(function Help() {
  return (
    <DashedInfoBox
      classes={{ body: 'ReferralEarnings--help' }}
      title={<Translate name="ReferralEarnings.help.title" component="h2" />}
      body={
        <>
          <Translate name="ReferralEarnings.help.what" component="p" />
          <Translate name="ReferralEarnings.help.when" component="p" />
          <p>
            <Translate
              name="ReferralEarnings.help.more"
              // biome-ignore lint/a11y/useAnchorContent: the text is its content
              tags={{ 1: <a href={LanguageStore.links.tos} target="_blank" rel="noopener" /> }}
            />
          </p>
        </>
      }
    />
  );
});

export function ReferralEarnings({ earned, pending, maxPromoBalance }: ReferralInfo) {
  const [isHelpOpen, setHelpOpen] = useState(false);
  return (
    <div className="ReferralEarnings">
      <Sum name="earned" amount={earned} maximum={maxPromoBalance} />
      <Sum name="pending" amount={pending} maximum={maxPromoBalance}>
        <IconButton name="ReferralEarnings.help.title" onClick={() => setHelpOpen(true)}>
          <InfoIcon />
        </IconButton>
      </Sum>
      <ResponsiveDialog open={isHelpOpen} onClose={() => setHelpOpen(false)}>
        <Help />
      </ResponsiveDialog>
    </div>
  );
}
