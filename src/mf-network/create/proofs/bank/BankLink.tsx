import { useEffect, useEffectEvent, useRef } from 'react';
import { isNative } from '@/device/platform';
import { showPageOver } from '@/device/webOverlay';
import { CloseIcon } from '@/icons/CloseIcon';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import { Spinner } from '@/kit/buttons/Spinner';
import { useLastValue } from '@/kit/hooks/useLastValue';
import { ResponsiveDialog } from '@/kit/overlays/ResponsiveDialog';
import { useProofTexts } from '../useProofTexts';
import type { BankLinking } from './useBankLink';
import './BankLink.css';

interface BankPageProps {
  address: string;
  onFailure: () => void;
}

/** Container over which the native app shows the bank's page. */
function BankPage({ address, onFailure }: BankPageProps) {
  const container = useRef<HTMLDivElement>(null);
  const fail = useEffectEvent(onFailure);

  useEffect(() => {
    const control = new AbortController();
    if (container.current) {
      showPageOver(container.current, address, control.signal).catch((failure) => {
        console.error(failure);
        fail();
      });
    }
    return () => control.abort();
  }, [address]);

  return <div ref={container} className="BankLink--page" />;
}

/** Dialog shown while the user is at the bank and while the transactions are imported. */
export function BankLink({ state, leave }: BankLinking) {
  const { t } = useProofTexts();
  const isWaiting = state.phase === 'bank' || state.phase === 'import';
  const lastState = useLastValue(isWaiting ? state : undefined);
  const bankUrl = lastState?.phase === 'bank' ? lastState.bankUrl : undefined;

  if (bankUrl && isNative()) {
    return (
      <ResponsiveDialog
        open={isWaiting}
        onClose={() => leave()}
        aria-label={t('TRANSACTION')}
        classes={{ paper: 'BankLink--sheet' }}
        header={
          <MvIconButton
            className="BankLink--close"
            aria-label={t('BankTransactionFlow.close')}
            onClick={() => leave()}
          >
            <CloseIcon />
          </MvIconButton>
        }
      >
        <BankPage address={bankUrl} onFailure={() => leave('BUILD_LINK')} />
      </ResponsiveDialog>
    );
  }
  return (
    // Only closes by its button, as closing also ends the visit to the bank or the import.
    <ResponsiveDialog open={isWaiting}>
      <div className="BankLink">
        <Spinner size={50} />
        <h2>{t(`BankTransactionFlow.${lastState?.phase === 'import' ? 'importing' : 'atBank'}`)}</h2>
        {bankUrl && (
          <a href={bankUrl} target="_blank" rel="noopener">
            {t('BankTransactionFlow.open')}
          </a>
        )}
        <FlatButton fullWidth onClick={() => leave()}>
          {t('back')}
        </FlatButton>
      </div>
    </ResponsiveDialog>
  );
}
