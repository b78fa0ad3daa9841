import { observer } from 'mobx-react-lite';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { pictureAddress } from '@/kit/pictures/pictureAddress';
import { regexTable } from '@/lib/regexTable';
import { trackClick } from '@/services/trackClick';
import { AdBannerStore } from '@/stores/AdBannerStore';
import { UserStore } from '@/stores/UserStore';
import './AdBanner.css';

/** Advertising that fits what is on screen; nothing when there is none. */
export const AdBanner = observer(function AdBanner() {
  const platform = useIsWide() ? 'desktop' : 'mobile';
  const { headers, banners, footers } = AdBannerStore;
  const rows = [headers, banners, footers].map((part) => Object.values(part[platform]?.images ?? {}));
  const link =
    banners[platform]?.link?.replace('{userId}', encodeURIComponent(UserStore.user.id ?? '')) ?? '';
  if (!rows.some((images) => images.length > 0) || !regexTable.link.test(link)) return null;

  return (
    <a
      className="AdBanner"
      href={link}
      target="_blank"
      rel="noopener noreferrer"
      onClick={() => trackClick(link)}
    >
      {rows.map((images, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: header, banner and footer stay in their places
        <span key={row} className="AdBanner--row">
          {images.map((image) => (
            <img key={image} src={pictureAddress(image)} alt="" loading="lazy" decoding="async" />
          ))}
        </span>
      ))}
    </a>
  );
});
