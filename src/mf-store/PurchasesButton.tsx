import { FlatButton } from '@/kit/buttons/FlatButton';
import { useNavigateToUrl } from '@/kit/microFrontend/MicroFrontendContext';
import { useTexts } from './useTexts';
import './PurchasesButton.css';

export function PurchasesButton() {
  const { t } = useTexts();
  const navigateToUrl = useNavigateToUrl();
  return (
    <FlatButton size="small" className="PurchasesButton" onClick={() => navigateToUrl('/store/purchases')}>
      {t('purchases')}
    </FlatButton>
  );
}
