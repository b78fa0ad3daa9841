import { observer } from 'mobx-react-lite';
import { isNative } from '@/device/platform';
import { share } from '@/device/share';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Translate, translate } from '@/i18n/Translate';
import { HashIcon } from '@/icons/HashIcon';
import { LinkIcon } from '@/icons/LinkIcon';
import { ListItemCard } from '@/kit/lists/ListItemCard';
import { Money } from '@/lib/Money';
import { dispatchPixel } from '@/services/pixel';
import { UserStore } from '@/stores/UserStore';
import { withCopy } from '@/ui/buttons/copying';
import { Modal } from '@/ui/overlays/Modal';
import { VerticalStepper } from '@/ui/page/VerticalStepper';
import { ShareSocial } from '@/ui/share/ShareSocial';
import './ReferralShareModal.css';

const TITLE = 'Mivelo';

interface Invitation {
  link: string;
  text: string;
}

function shareOnPhone({ link, text }: Invitation) {
  dispatchPixel('button-click-copy-share');
  dispatchPixel('click-app-referral-copy-link-button');
  return share({ title: TITLE, text, url: link });
}

const steps = ['0', '50', '100'] as const;

const Steps = observer(function Steps({ price }: { price: string }) {
  return (
    <section className="ReferralShareModal--steps">
      <Translate name="Referral.steps" component="h3" />
      <VerticalStepper
        items={steps.map((step) => ({
          label: step,
          description: <Translate name={`Referral.Tutorial.${step}`} values={{ price }} />,
        }))}
      />
    </section>
  );
});

const ReferralShareModal = observer(function ReferralShareModal() {
  const { code, referralLink, promoAmount } = UserStore.referral;
  if (!code || !referralLink) return null;
  const amount = promoAmount && Money.toString(promoAmount);
  const text = amount ? translate('Referral.Share.quote', { code, amount }) : '';
  const invitation = { link: referralLink, text };
  return (
    <Modal target="referralShareModal" title="ReferralShareModal.title" closable>
      <Translate name="ReferralShareModal.description" component="p" />
      {isNative() ? (
        <ListItemCard
          startAdornment={<LinkIcon color="primary" />}
          title={<Translate name="ReferralShareModal.options.link.title" />}
          description={<Translate name="ReferralShareModal.options.link.description" />}
          onClick={() => shareOnPhone(invitation)}
        />
      ) : (
        <ShareSocial {...invitation} title={TITLE} />
      )}
      <ListItemCard
        startAdornment={<HashIcon color="primary" />}
        title={<Translate name="ReferralShareModal.options.code.title" />}
        description={<Translate name="ReferralShareModal.options.code.description" />}
        endAdornment={<b>{code}</b>}
        onClick={() => withCopy(code)?.(undefined)}
      />
      {amount && UserStore.percentage < 100 && <Steps price={amount} />}
      <small className="ReferralShareModal--terms">
        <Translate
          name="ReferralShareModal.termsOfUse"
          // biome-ignore lint/a11y/useAnchorContent: the text is its content
          tags={{ 1: <a href={LanguageStore.links.tos} target="_blank" rel="noopener" /> }}
        />
      </small>
    </Modal>
  );
});

export default ReferralShareModal;
