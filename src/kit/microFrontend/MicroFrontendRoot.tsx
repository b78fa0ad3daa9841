import { createElement, Fragment, type ReactNode, Suspense, useState } from 'react';
import { useLocation } from 'react-router';
import { TranslationContext } from '@/lib/translation/useTranslation';
import { Spinner } from '../buttons/Spinner';
import { MicroFrontendCache } from '../cache/MicroFrontendCache';
import { insteadOfFailed } from '../messages/AppErrorMessage';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import type { HostProps } from './contract';
import { ErrorAlert } from './ErrorAlert';
import { MicroFrontendContext, type MicroFrontendValues } from './MicroFrontendContext';
import { MicroFrontendRouter } from './MicroFrontendRouter';
import type { MicroFrontendTexts } from './MicroFrontendTexts';
import { readCustomProps } from './readCustomProps';
import { useSharedLanguage } from './useSharedLanguage';
import './MicroFrontendRoot.css';

/** What the root of every micro-frontend is drawn with. */
export interface RootProps {
  host: HostProps;
  texts: MicroFrontendTexts;
}

interface MicroFrontendRootProps extends RootProps {
  /** Where the local storage may hold props that stand over all others. */
  customPropsKey: string;
  /** The routes. */
  children: ReactNode;
}

const waiting = (
  <div className="MicroFrontend--waiting" aria-busy="true">
    <Spinner size={32} />
  </div>
);

/** A page that has failed takes no other page with it. */
function Screens({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary fallback={insteadOfFailed} resetBy={useLocation().pathname}>
      <Suspense fallback={waiting}>{children}</Suspense>
    </ErrorBoundary>
  );
}

/** What stands around the screens of every micro-frontend. */
export function MicroFrontendRoot({ host, texts, customPropsKey, children }: MicroFrontendRootProps) {
  const [error, setError] = useState<ReactNode>();
  useSharedLanguage(texts, host.lng);

  const values: MicroFrontendValues = {
    ...host,
    error,
    // A new element each time: the same text said twice counts twice.
    setError: (text) => setError(text && createElement(Fragment, null, text)),
    ...readCustomProps(customPropsKey),
  };

  return (
    <MicroFrontendContext value={values}>
      <TranslationContext value={texts.i18n}>
        <MicroFrontendCache name={host.name}>
          <ErrorAlert />
          <MicroFrontendRouter basename={values.basename}>
            <Screens>{children}</Screens>
          </MicroFrontendRouter>
        </MicroFrontendCache>
      </TranslationContext>
    </MicroFrontendContext>
  );
}
