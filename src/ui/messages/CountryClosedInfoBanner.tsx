import type { ReactNode } from 'react';
import { isNative } from '@/device/platform';
import type { TextKey } from '@/i18n/Texts';
import { isRouteOpen } from '@/kit/page/openRoutes';
import { AppLink } from '../buttons/AppLink';
import { Text } from '../text/Text';
import './CountryClosedInfoBanner.css';

const HELP = '/faqs/service-support';

interface CountryClosedInfoBannerProps {
  children: ReactNode;
  /** Leads to where people can ask, in a window of its own where there can be one. */
  link: TextKey;
  /** Runs as that opens in place of the page. */
  onPress?: () => void;
}

/** Frames what people in a market that closes have to know. */
export const CountryClosedInfoBanner = ({ children, link, onPress }: CountryClosedInfoBannerProps) => (
  <p className="CountryClosedInfoBanner">
    {children}
    {isRouteOpen(HELP) && (
      <AppLink to={HELP} target={isNative() ? undefined : '_blank'} onPress={onPress}>
        <Text id={link} />
      </AppLink>
    )}
  </p>
);
