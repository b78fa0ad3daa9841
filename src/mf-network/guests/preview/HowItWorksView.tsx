import { observer } from 'mobx-react-lite';
import { Money } from '@/lib/Money';
import { Trans } from '@/lib/translation/Trans';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { useGuestTexts } from '../useGuestTexts';
import { JoinButton } from './JoinButton';
import { ViewHead } from './ViewHead';

export const HowItWorksView = observer(function HowItWorksView({ post }: { post: SharingPostHit }) {
  const { t } = useGuestTexts();
  const { secretStatus = 'MISSING', postTitle: serviceName } = post;
  const hasCredentials = !['MISSING', 'UNKNOWN'].includes(secretStatus);
  const price = Money.toString(post.monthlyPrice);
  return (
    <>
      <ViewHead>{t('SharingPreviewPanel.HowWork.title')}</ViewHead>
      <ul className="SharingPreview--list">
        <li>
          <h3>{t('SharingPreviewPanel.HowWork.item.0.title')}</h3>
          <p>{t('SharingPreviewPanel.HowWork.item.0.description', { price })}</p>
        </li>
        <li>
          <h3>{t('SharingPreviewPanel.HowWork.item.1.title')}</h3>
          <p>
            <Trans
              i18nKey="SharingPreviewPanel.HowWork.item.1.description"
              context={hasCredentials ? 'vaultlet' : undefined}
              values={{ serviceName }}
              components={{ 2: <b /> }}
            />
          </p>
        </li>
        <li>
          <h3>{t('SharingPreviewPanel.HowWork.item.2.title')}</h3>
          <p>{t('SharingPreviewPanel.HowWork.item.2.description1')}</p>
          <p>{t('SharingPreviewPanel.HowWork.item.2.description2')}</p>
        </li>
      </ul>
      <JoinButton post={post} />
    </>
  );
});
