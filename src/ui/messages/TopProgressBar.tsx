import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import './TopProgressBar.css';

export const TopProgressBar = observer(function TopProgressBar() {
  return (
    <div className="TopProgressBar" role="progressbar" aria-label={LanguageStore.get('Loader.generic')} />
  );
});
