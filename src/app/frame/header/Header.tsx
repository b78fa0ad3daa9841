import { observer } from 'mobx-react-lite';
import { Suspense } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { LogoIcon } from '@/icons/LogoIcon';
import { HostLink } from '@/kit/buttons/HostLink';
import { lazyScreen } from '@/kit/lazyScreen';
import { HeaderBand } from '@/kit/page/HeaderBand';
import { HeaderType } from '@/stores/AppEnums';
import { HeaderStore } from '@/stores/HeaderStore';
import { homeRoute } from '@/stores/homeRoute';
import { NavigationStore } from '@/stores/NavigationStore';
import { HeaderClassic, type HeaderClassicProps } from './HeaderClassic';
import './Header.css';

const HeaderCheckout = lazyScreen(() => import('./HeaderCheckout'));

/** Also clears the navigation history, so that the home page has no back button. */
function goHome(home: string) {
  NavigationStore.set('history', []);
  NavigationStore.stack(home, undefined, true);
}

/** Top bar of wide screens. During the checkout it only shows the progress. */
const Header = observer(function Header({ isOpen }: HeaderClassicProps) {
  const { type } = HeaderStore;
  // The home page's `noShadow` is meant for phones, so wide screens ignore it.
  const hasShadow = HeaderStore.shadow || NavigationStore.route.includes('/home');
  const home = isOpen(homeRoute()) ? homeRoute() : '/account/wallet';
  return (
    <HeaderBand className="Header">
      <div className="Header--row" data-shadow={hasShadow || undefined}>
        <HostLink
          to={home}
          navigateToUrl={goHome}
          className="Header--home"
          aria-label={LanguageStore.get('Header.home')}
        >
          <LogoIcon />
        </HostLink>
        <Suspense>
          {type === HeaderType.CHECKOUT ? <HeaderCheckout /> : <HeaderClassic isOpen={isOpen} />}
        </Suspense>
      </div>
    </HeaderBand>
  );
});

export default Header;
