import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import '@/kit/page/TopProgressBar.css';

interface TopProgressBarProps {
  /** For a page that stays visible: shown at the top of the window, wherever the page is scrolled to. */
  isFixed?: boolean;
}

export const TopProgressBar = observer(function TopProgressBar({ isFixed }: TopProgressBarProps) {
  return (
    <div
      className="TopProgressBar"
      data-fixed={isFixed}
      role="progressbar"
      aria-label={LanguageStore.get('Loader.generic')}
    />
  );
});
