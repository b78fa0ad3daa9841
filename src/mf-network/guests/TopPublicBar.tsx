import { useEffect, useState } from 'react';
import { LogoMarkIcon } from '@/icons/LogoMarkIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { useGuestTexts } from './useGuestTexts';
import './TopPublicBar.css';

/** Scroll position in px at which the bar in the page is out of view. */
const FAR_DOWN = 200;

/** True while the guest scrolls down, once the bar in the page is out of view. */
function useReadsOn(): boolean {
  const [readsOn, setReadsOn] = useState(false);
  useEffect(() => {
    let last = window.scrollY;
    const follow = () => {
      const { scrollY } = window;
      setReadsOn(scrollY > FAR_DOWN && scrollY >= last);
      last = scrollY;
    };
    window.addEventListener('scroll', follow, { passive: true });
    return () => window.removeEventListener('scroll', follow);
  }, []);
  return readsOn;
}

function Row() {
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
  const readsOn = useReadsOn();
  return (
    <div className="TopPublicBar">
      <Row />
      <div className="TopPublicBar--fixed" inert={!readsOn}>
        <Row />
      </div>
    </div>
  );
}
