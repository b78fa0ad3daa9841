import type { ReactNode } from 'react';
import { isNative } from '@/device/platform';
import type { TextKey } from '@/i18n/Texts';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { AppLink } from '../buttons/AppLink';
import { Text } from '../text/Text';
import './CountryClosedInfoBanner.css';

const SUPPORT_PATH = '/faqs/service-support';

interface CountryClosedInfoBannerProps {
  children: ReactNode;
  /** Label of the link to the support page, which opens in a new window except in the native apps. */
  link: TextKey;
  /** Called when the support page opens in the same window. */
  onPress?: () => void;
}

/** Notice for users whose country is being closed. */
export const CountryClosedInfoBanner = ({ children, link, onPress }: CountryClosedInfoBannerProps) => (
  <p className="CountryClosedInfoBanner">
    {children}
    {isRouteOpen(SUPPORT_PATH) && (
      <AppLink to={SUPPORT_PATH} target={isNative() ? undefined : '_blank'} onPress={onPress}>
        <Text id={link} />
      </AppLink>
    )}
  </p>
);
