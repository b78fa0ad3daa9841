import { useEffect } from 'react';
import { blockUnsolicitedPrompts } from '@/device/promptQueue';
import { PulseIcon } from '@/icons/PulseIcon';
import { failureText } from '@/services/failureText';
import { FlatButton } from '../buttons/FlatButton';
import { classNames } from '../classNames';
import { type OwnTexts, useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { useOnServiceBack } from '../hooks/useOnServiceBack';
import './ConnectionError.css';

const texts: OwnTexts = {
  en: {
    retry: 'Try again',
  },
  es: {
    retry: 'Reintentar',
  },
  it: {
    retry: 'Riprova',
  },
  pt: {
    retry: 'Tentar de novo',
  },
};

interface ConnectionErrorProps {
  /** Error of the request. Without one, the message blames the connection. */
  failure?: unknown;
  onPress?: () => unknown;
  /** Whether the request is being repeated, after a click or automatically. */
  isRetrying?: boolean;
  /** For a message that is the only content of its page. */
  isPage?: boolean;
}

/** Replaces content that couldn't be loaded. Retries on a click, or once the service responds again. */
export function ConnectionError({ failure, onPress, isRetrying, isPage = false }: ConnectionErrorProps) {
  const { t } = useNamespacedTranslation('LoadFailure', texts);
  useOnServiceBack(failure, onPress);
  useEffect(blockUnsolicitedPrompts, []);
  return (
    <div className={classNames('ConnectionError', isPage && 'ConnectionError--page')} role="alert">
      <PulseIcon fontSize="large" />
      {failureText(failure)}
      {onPress && (
        <FlatButton variant="outlined" size="small" busy={isRetrying} onClick={() => onPress()}>
          {t('retry')}
        </FlatButton>
      )}
    </div>
  );
}
