import { PulseIcon } from '@/icons/PulseIcon';
import { failureKind } from '@/services/AppError';
import { FlatButton } from '../buttons/FlatButton';
import { classNames } from '../classNames';
import { type OwnTexts, useNamespacedTranslation } from '../useNamespacedTranslation';
import './ConnectionError.css';

const texts: OwnTexts = {
  en: {
    unanswered: 'Oops, it looks like there was a connection error!',
    busy: 'Limit for the request exceed, please try later.',
    refused: 'Oops something went wrong, please try later',
    retry: 'Try again',
  },
  es: {
    unanswered: 'Ups, parece que hay un problema de conexión',
    busy: 'Demasiados intentos seguidos. Inténtalo más tarde.',
    refused: 'Ups, algo ha salido mal. Inténtalo más tarde.',
    retry: 'Reintentar',
  },
  it: {
    unanswered: 'Ops, sembra esserci un problema di connessione',
    busy: 'Troppi tentativi di seguito. Riprova più tardi.',
    refused: 'Ops, qualcosa è andato storto. Riprova più tardi.',
    retry: 'Riprova',
  },
  pt: {
    unanswered: 'Ups, parece que há um problema de ligação',
    busy: 'Demasiadas tentativas seguidas. Tenta mais tarde.',
    refused: 'Ups, algo correu mal. Tenta mais tarde.',
    retry: 'Tentar de novo',
  },
};

interface ConnectionErrorProps {
  /** Why it failed; without a reason the connection is to blame. */
  failure?: unknown;
  /** Loads again what failed. */
  onPress?: () => unknown;
  /** It is being loaded again, whoever asked for that. */
  isRetrying?: boolean;
  /** Stands alone on the screen. */
  isPage?: boolean;
}

/** Stands in place of content whose loading failed. */
export function ConnectionError({ failure, onPress, isRetrying, isPage = false }: ConnectionErrorProps) {
  const { t } = useNamespacedTranslation('LoadFailure', texts);
  const kind = failureKind(failure);
  return (
    <div className={classNames('ConnectionError', isPage && 'ConnectionError--page')} role="alert">
      <PulseIcon fontSize="large" />
      {t(kind === 'unauthorised' ? 'refused' : kind)}
      {onPress && (
        <FlatButton variant="outlined" size="small" busy={isRetrying} onClick={() => onPress()}>
          {t('retry')}
        </FlatButton>
      )}
    </div>
  );
}
