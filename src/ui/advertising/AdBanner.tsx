import { observer } from 'mobx-react-lite';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { pictureUrl } from '@/kit/pictures/pictureUrl';
import { regexTable } from '@/lib/regexTable';
import { trackClick } from '@/services/trackClick';
import { AdBannerStore } from '@/stores/AdBannerStore';
import { UserStore } from '@/stores/UserStore';
import './AdBanner.css';

const parts = ['headers', 'banners', 'footers'] as const;

/** Ad banner for the current screen width. Renders nothing without ads. */
export const AdBanner = observer(function AdBanner() {
  const isWide = useIsWide();
  const platform = isWide ? 'desktop' : 'mobile';
  const rows = parts.map((part) => ({
    part,
    images: Object.values(AdBannerStore[part][platform]?.images ?? {}),
  }));
  if (!rows.some(({ images }) => images.length > 0)) return null;

  const pictures = rows.map(({ part, images }) => (
    <span key={part} className="AdBanner--row" data-part={part}>
      {images.map((image) => (
        <img key={image} src={pictureUrl(image)} alt="" loading="lazy" decoding="async" />
      ))}
    </span>
  ));
  const { link } = AdBannerStore.banners[platform] ?? {};
  const url = link?.replace('{userId}', encodeURIComponent(UserStore.user.id ?? '')) ?? '';
  // Not every ad has a link.
  if (!regexTable.link.test(url)) return <div className="AdBanner">{pictures}</div>;
  return (
    <a
      className="AdBanner"
      href={url}
      // Phones open the page in the same tab, so that back navigation returns to the app.
      target={isWide ? '_blank' : undefined}
      rel="noopener noreferrer"
      onClick={() => trackClick(url)}
    >
      {pictures}
    </a>
  );
});
