import {
  type ComponentType,
  createElement,
  Fragment,
  type ReactNode,
  Suspense,
  useCallback,
  useState,
} from 'react';
import { useLocation } from 'react-router';
import { findRow, type RowPattern } from '@/lib/matchRow';
import { TranslationContext } from '@/lib/translation/useTranslation';
import { Spinner } from '../buttons/Spinner';
import { MicroFrontendCache } from '../cache/MicroFrontendCache';
import { useStableHandlers } from '../hooks/useStableHandlers';
import { useStableObject } from '../hooks/useStableObject';
import { renderAppError } from '../messages/AppErrorMessage';
import { ErrorBoundary } from '../messages/ErrorBoundary';
import type { HostProps } from './contract';
import { ErrorAlert } from './ErrorAlert';
import { MicroFrontendContext, type MicroFrontendValues } from './MicroFrontendContext';
import { MicroFrontendRouter } from './MicroFrontendRouter';
import type { MicroFrontendTexts } from './MicroFrontendTexts';
import { readCustomProps } from './readCustomProps';
import { ScreenParams } from './ScreenParams';
import { findScreen } from './ScreenRow';
import { useSharedLanguage } from './useSharedLanguage';
import './MicroFrontendRoot.css';

interface RowWithScreen extends RowPattern {
  path: string;
  Screen: ComponentType & { preload?: () => Promise<unknown>; isLoaded?: () => boolean };
}

interface MicroFrontendRootProps {
  host: HostProps;
  texts: MicroFrontendTexts;
  rows: readonly RowWithScreen[];
  Frame: ComponentType<{ children: ReactNode }>;
}

const loadingIndicator = (
  <div className="MicroFrontend--waiting" aria-busy="true">
    <Spinner size={32} />
  </div>
);

function ScreenSwitch({ rows }: { rows: readonly RowWithScreen[] }) {
  const match = findRow(rows, useLocation().pathname);
  if (!match) return null;
  const { row, params } = match;
  return (
    <ScreenParams value={params}>
      <row.Screen />
    </ScreenParams>
  );
}

/** Screens inside an error boundary, which is reset by navigation to another path. */
function Screens({ rows }: Pick<MicroFrontendRootProps, 'rows'>) {
  return (
    <ErrorBoundary fallback={renderAppError} resetBy={useLocation().pathname}>
      <Suspense fallback={loadingIndicator}>
        <ScreenSwitch rows={rows} />
      </Suspense>
    </ErrorBoundary>
  );
}

/** Providers and layout around the screens of every micro-frontend. */
export function MicroFrontendRoot({ host, texts, rows, Frame }: MicroFrontendRootProps) {
  const [error, setError] = useState<ReactNode>();
  useSharedLanguage(texts, host.lng);

  const { isCurrent: _, ...hostValues } = host;
  const handlers = useStableHandlers({
    // Creates a new element each time, so that the same text is shown again.
    setError: (text: ReactNode) => setError(text && createElement(Fragment, null, text)),
    preloadScreen: async (path: string) => findRow(rows, path)?.row.Screen.preload?.(),
  });
  // The host sends an update on every navigation. If no value has changed, the page doesn't re-render.
  const values = useStableObject<MicroFrontendValues>({
    ...hostValues,
    error,
    ...handlers,
    ...readCustomProps(host.name),
  });

  const { basename } = values;
  const screenAt = useCallback(
    (location: { pathname: string }) => findScreen(rows, basename, location)?.Screen,
    [rows, basename],
  );

  return (
    <MicroFrontendContext value={values}>
      <TranslationContext value={texts.i18n}>
        <MicroFrontendCache name={host.name}>
          <ErrorAlert />
          <MicroFrontendRouter basename={basename} host={host} screenAt={screenAt}>
            <Frame>
              <Screens rows={rows} />
            </Frame>
          </MicroFrontendRouter>
        </MicroFrontendCache>
      </TranslationContext>
    </MicroFrontendContext>
  );
}
