import { logoImage } from '@/icons/logoImage';
import { FlatButton } from '../buttons/FlatButton';
import { type OwnTexts, useNamespacedTranslation } from '../useNamespacedTranslation';
import './AppErrorMessage.css';

const texts: OwnTexts = {
  en: { message: 'Something went wrong and this page could not be shown.', reload: 'Reload the page' },
  es: { message: 'Algo ha salido mal y no se ha podido mostrar esta página.', reload: 'Recargar la página' },
  it: {
    message: 'Qualcosa è andato storto e questa pagina non può essere mostrata.',
    reload: 'Ricarica la pagina',
  },
  pt: { message: 'Algo correu mal e não foi possível mostrar esta página.', reload: 'Recarregar a página' },
};

/** Stands in place of a micro-frontend whose screens have failed. */
export function AppErrorMessage() {
  const { t } = useNamespacedTranslation('AppErrorMessage', texts);
  return (
    <div className="AppErrorMessage--root" role="alert">
      <div className="AppErrorMessage--bubble">
        <img className="AppErrorMessage--logo" src={logoImage} alt="" />
      </div>
      <p>{t('message')}</p>
      <FlatButton variant="contained" onClick={() => window.location.reload()}>
        {t('reload')}
      </FlatButton>
    </div>
  );
}
