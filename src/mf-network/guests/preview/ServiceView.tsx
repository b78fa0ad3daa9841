import { observer } from 'mobx-react-lite';
import { Money } from '@/lib/Money';
import { CUSTOM_PLAN } from '@/services/groups/catalogue';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { usePlanInfo } from '../../data/catalogueHooks';
import { useGuestTexts } from '../useGuestTexts';
import { toWebUrl } from './toWebUrl';
import { ViewHead } from './ViewHead';

function Website({ link }: { link: string }) {
  const href = toWebUrl(link);
  if (!href) return link;
  return (
    <a href={href} target="_blank" rel="noopener noreferrer">
      {link}
    </a>
  );
}

/** Information about the shared service. Shows the group's data until the plan is loaded. */
export const ServiceView = observer(function ServiceView({ post }: { post: SharingPostHit }) {
  const { t, i18n } = useGuestTexts();
  const { serviceId, postTitle: serviceName } = post;
  const plan = usePlanInfo(
    !serviceId || serviceId === CUSTOM_PLAN
      ? undefined
      : { serviceId, language: i18n.language.toUpperCase() },
  );
  const memberCount = plan?.totalAvailability || post.totalAvailability;
  return (
    <>
      <ViewHead>{t('SharingPreviewPanel.InfoService.title', { serviceName })}</ViewHead>
      {plan?.description && <p>{plan.description}</p>}
      <ul className="SharingPreview--list">
        {memberCount > 0 && (
          <li>
            <h3>{t('SharingPreviewPanel.InfoService.item.0.title')}</h3>
            {/* Includes the owner. */}
            <p>{t('SharingPreviewPanel.InfoService.item.0.li', { slots: memberCount + 1 })}</p>
          </li>
        )}
        <li>
          <h3>{t('SharingPreviewPanel.InfoService.item.1.title')}</h3>
          <p>
            {t('SharingPreviewPanel.InfoService.item.1.li', { price: Money.toString(post.monthlyPrice) })}
          </p>
        </li>
        {plan?.link && (
          <li>
            <h3>{t('SharingPreviewPanel.InfoService.item.2.title')}</h3>
            <p>
              <Website link={plan.link} />
            </p>
          </li>
        )}
      </ul>
    </>
  );
});
