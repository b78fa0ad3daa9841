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
  /** Why it failed; without a reason the connection is to blame. */
  failure?: unknown;
  /** Loads again what failed. */
  onPress?: () => unknown;
  /** It is being loaded again, whoever asked for that. */
  isRetrying?: boolean;
  /** Stands alone on the screen. */
  isPage?: boolean;
}

/** Stands in place of content whose loading failed, which is loaded again by a press, or once the service answers. */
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
