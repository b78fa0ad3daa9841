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

/** At home, the way through the app begins anew. */
function goHome(home: string) {
  NavigationStore.set('history', []);
  NavigationStore.stack(home, undefined, true);
}

/** The top bar of wide screens. Who is about to join a group or to pay sees no more than how far they are. */
const Header = observer(function Header({ isOpen }: HeaderClassicProps) {
  const { type } = HeaderStore;
  // On phones the home goes on below its bar.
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
