import { useContext } from 'react';
import { logoImage } from '@/icons/logoImage';
import { ScreenLoadError } from '@/lib/ScreenLoadError';
import { type FailureKind, failureKind } from '@/services/AppError';
import { failureText } from '@/services/failureText';
import { isRequestFailure } from '@/services/request';
import { settings } from '@/services/settings';
import { FlatButton } from '../buttons/FlatButton';
import { type OwnTexts, useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { MicroFrontendContext } from '../microFrontend/MicroFrontendContext';
import './AppErrorMessage.css';

const texts: OwnTexts = {
  en: {
    message: 'Something went wrong and this page could not be shown.',
    reload: 'Reload the page',
    retry: 'Try again',
    leave: 'To the home page',
  },
  es: {
    message: 'Algo ha salido mal y no se ha podido mostrar esta página.',
    reload: 'Recargar la página',
    retry: 'Reintentar',
    leave: 'Ir al inicio',
  },
  it: {
    message: 'Qualcosa è andato storto e questa pagina non può essere mostrata.',
    reload: 'Ricarica la pagina',
    retry: 'Riprova',
    leave: 'Vai alla home',
  },
  pt: {
    message: 'Algo correu mal e não foi possível mostrar esta página.',
    reload: 'Recarregar a página',
    retry: 'Tentar de novo',
    leave: 'Ir para o início',
  },
};

type Action = 'reload' | 'retry' | 'leave';

/**
 * Button to offer for each kind of failure. After a crash only a reload helps, as the page would crash again.
 */
const actions: Record<FailureKind | 'crashed', Action> = {
  crashed: 'reload',
  outdated: 'reload',
  unauthorised: 'reload',
  overtaken: 'retry',
  busy: 'retry',
  unanswered: 'retry',
  refused: 'leave',
};

interface AppErrorMessageProps {
  /** Anything but a failed request or a screen that couldn't be loaded counts as a crash. */
  failure?: unknown;
  onRetry?: () => void;
}

/** Replaces a micro-frontend, or a part of one, that has failed. Shows the reason and a button that fits. */
export function AppErrorMessage({ failure, onRetry = () => window.location.reload() }: AppErrorMessageProps) {
  const { t } = useNamespacedTranslation('AppErrorMessage', texts);
  const host = useContext(MicroFrontendContext);
  const isLoadFailure = isRequestFailure(failure) || failure instanceof ScreenLoadError;
  const action = actions[isLoadFailure ? failureKind(failure) : 'crashed'];

  const handlers: Record<Action, () => void> = {
    reload: () => window.location.reload(),
    retry: () => (failure instanceof ScreenLoadError ? window.location.reload() : onRetry()),
    leave: () => (host ? host.navigateToUrl('/') : window.location.assign(`${settings.BASENAME}/`)),
  };

  return (
    <div className="AppErrorMessage--root" role="alert">
      <div className="AppErrorMessage--bubble">
        <img className="AppErrorMessage--logo" src={logoImage} alt="" />
      </div>
      <p>{(isLoadFailure && failureText(failure)) || t('message')}</p>
      <FlatButton variant="contained" onClick={handlers[action]}>
        {t(action)}
      </FlatButton>
    </div>
  );
}

/** `fallback` of an `ErrorBoundary`. */
export const renderAppError = (failure: unknown, retry: () => void) => (
  <AppErrorMessage failure={failure} onRetry={retry} />
);
