import { useEffect, useState } from 'react';
import { LogoMarkIcon } from '@/icons/LogoMarkIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { useGuestTexts } from './useGuestTexts';
import './TopPublicBar.css';

/** Scroll position in px at which the bar in the page is out of view. */
const MIN_SCROLL = 200;

/** True while the guest scrolls down, once the bar in the page is out of view. */
function useIsScrollingDown(): boolean {
  const [isScrollingDown, setScrollingDown] = useState(false);
  useEffect(() => {
    let lastScrollY = window.scrollY;
    const updateDirection = () => {
      const { scrollY } = window;
      setScrollingDown(scrollY > MIN_SCROLL && scrollY >= lastScrollY);
      lastScrollY = scrollY;
    };
    window.addEventListener('scroll', updateDirection, { passive: true });
    return () => window.removeEventListener('scroll', updateDirection);
  }, []);
  return isScrollingDown;
}

function AuthButtons() {
  const { t } = useGuestTexts();
  const navigateToUrl = useNavigateToUrl();
  return (
    <div className="TopPublicBar--row">
      <LogoMarkIcon className="TopPublicBar--logo" />
      <FlatButton size="small" onClick={() => navigateToUrl('/login')}>
        {t('sing-in')}
      </FlatButton>
      <FlatButton size="small" variant="contained" onClick={() => navigateToUrl('/sign-up')}>
        {t('sing-up')}
      </FlatButton>
    </div>
  );
}

/** Login and sign-up buttons for guests. A second, fixed bar appears while scrolling down. */
export function TopPublicBar() {
  const isScrollingDown = useIsScrollingDown();
  return (
    <div className="TopPublicBar">
      <AuthButtons />
      <div className="TopPublicBar--fixed" inert={!isScrollingDown}>
        <AuthButtons />
      </div>
    </div>
  );
}
