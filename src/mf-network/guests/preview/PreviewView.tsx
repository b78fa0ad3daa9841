import { CategoryIcon } from '@/icons/CategoryIcon';
import { ChevronRightIcon } from '@/icons/ChevronRightIcon';
import { QuestionIcon } from '@/icons/QuestionIcon';
import type { SharingPostHit } from '@/services/groups/SharingPostHit';
import { settings } from '@/services/settings';
import { JoinersAvatarGroup } from '../../cards/JoinersAvatarGroup';
import { useSharingCardProps } from '../../cards/useSharingCardProps';
import { useGuestTexts } from '../useGuestTexts';
import { JoinButton } from './JoinButton';
import { PriceBox } from './PriceBox';
import { useSharingPreview } from './sharingPreview';

const faqPages: Record<string, string | undefined> = {
  IT: 'it/mv-faq/',
  US: 'us/faq-mv/',
  ES: 'es/faq-mv/',
  GB: 'uk/faq-mv/',
};

/** URL of the FAQ for a market. Defaults to the British one. */
const faqPage = (marketCountry = 'GB'): string =>
  `${settings.PUBLIC_SITE}${faqPages[marketCountry] ?? faqPages.GB}`;

const MAX_AVATARS = 3;

/** First view of the preview: price, join button and links to the other views. */
export function PreviewView({ post }: { post: SharingPostHit }) {
  const { t } = useGuestTexts();
  const { goTo } = useSharingPreview();
  const { admin, joiners } = useSharingCardProps(post);
  const adminLabel = t('SharingPreviewPanel.action-admin');
  const viewLinks = [
    ['how', t('SharingPreviewPanel.action-how')],
    ['info', t('SharingPreviewPanel.action-info', { serviceName: post.postTitle })],
    ['admin', adminLabel],
  ] as const;

  return (
    <>
      <div className="SharingPreview--top">
        <span className="SharingPreview--category">
          <CategoryIcon variant={post.category} />
        </span>
        <div>
          <p>{t('SharingPreviewPanel.caption')}</p>
          <h2>{post.postTitle}</h2>
        </div>
        <button type="button" aria-label={adminLabel} onClick={() => goTo('admin')}>
          <JoinersAvatarGroup joiners={[admin, ...joiners]} max={MAX_AVATARS} />
        </button>
      </div>
      <PriceBox post={post} />
      <JoinButton post={post} />
      <ul className="SharingPreview--ways">
        {viewLinks.map(([step, text]) => (
          <li key={step}>
            <button type="button" onClick={() => goTo(step)}>
              {text}
              <ChevronRightIcon />
            </button>
          </li>
        ))}
      </ul>
      <a href={faqPage(post.marketCountry)} className="SharingPreview--help">
        <QuestionIcon />
        {t('SharingPreviewPanel.other-questions')}
      </a>
    </>
  );
}
