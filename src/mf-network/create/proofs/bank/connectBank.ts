import type { OutsideWindow } from '@/device/openWindow';
import { tabChannel } from '@/device/tabChannel';
import { regexTable } from '@/lib/regexTable';
import { sleep } from '@/lib/sleep';
import { failureKind, toResult } from '@/services/AppError';
import { confirmChange } from '@/services/confirmChange';
import { type BankRedirect, buildLink, fetchImportStatus, reportFallback, startImport } from './bankRequests';

export type BankFailure = 'BUILD_LINK' | 'IMPORT_TRANSACTIONS' | 'NO_TRANSACTIONS';

export type BankState =
  | { phase: 'idle'; failure?: BankFailure }
  /** `bankUrl` is the URL of the bank's page. Undefined if a popup shows the page. */
  | { phase: 'bank'; bankUrl?: string }
  | { phase: 'import' }
  /** `ref` identifies the imported transactions. */
  | { phase: 'imported'; ref: string };

interface BankConnection {
  institutionId: string;
  /** Popup for the bank's page. Undefined in the native app, which shows the page in an overlay. */
  page: OutsideWindow | undefined;
  show: (state: BankState) => void;
  signal: AbortSignal;
}

const WATCH_MS = 200;
const PAUSE_MS = 1000;

/**
 * Waits for the redirect from the bank, whose parameters arrive through a channel. Resolves to the id of the
 * bank connection, or to undefined on failure.
 */
function waitForRedirect({ page, show, signal }: BankConnection): Promise<string | undefined> {
  const channel = tabChannel('nordigen_channel');
  signal.addEventListener('abort', () => channel.close());
  return new Promise((resolve) => {
    channel.onmessage = async ({ data }) => {
      const redirect: BankRedirect = JSON.parse(data);
      const ref = redirect.error ? null : redirect.ref;
      show({ phase: 'import' });
      const [failure] = await toResult(ref ? beginImport(ref) : reportFallback(redirect));
      // The parameters may come from a forged link. If the API refuses them, keeps waiting for the bank.
      if (failure && failureKind(failure) === 'refused' && page?.isClosed() === false) {
        show({ phase: 'bank' });
        return;
      }
      channel.close();
      resolve((!failure && ref) || undefined);
    };
  });
}

const beginImport = (ref: string) =>
  confirmChange(startImport(ref), async () => Boolean(await fetchImportStatus(ref, Date.now())));

async function waitForImport(ref: string, signal: AbortSignal): Promise<BankState> {
  const finalStates: Record<string, BankState> = {
    SUCCESS: { phase: 'imported', ref },
    FAILED: { phase: 'idle', failure: 'IMPORT_TRANSACTIONS' },
    NO_TRANSACTIONS: { phase: 'idle', failure: 'NO_TRANSACTIONS' },
  };
  const time = Date.now();
  while (!signal.aborted) {
    const [, status = ''] = await toResult(fetchImportStatus(ref, time));
    const finalState = finalStates[status];
    if (finalState) return finalState;
    await sleep(PAUSE_MS);
  }
  return { phase: 'idle' };
}

/** Imports the transactions of a bank that the user has authorized before the page was reloaded. */
export async function resumeImport(
  ref: string,
  { show, signal }: Pick<BankConnection, 'show' | 'signal'>,
): Promise<void> {
  show({ phase: 'import' });
  const [failure] = await toResult(beginImport(ref));
  // Reports no failure, as the id may come from a forged link.
  const result: BankState = failure ? { phase: 'idle' } : await waitForImport(ref, signal);
  if (!signal.aborted) show(result);
}

/** Opens the bank's page and waits until its transactions are imported. */
export async function connectBank({ institutionId, page, show, signal }: BankConnection): Promise<void> {
  let phase: BankState['phase'];
  const update = (state: BankState) => {
    if (signal.aborted) return;
    ({ phase } = state);
    show(state);
  };
  signal.addEventListener('abort', () => page?.close());

  update({ phase: 'bank' });
  const [, bankUrl = ''] = await toResult(buildLink(institutionId));
  if (signal.aborted) return;
  if (!regexTable.link.test(bankUrl)) {
    page?.close();
    update({ phase: 'idle', failure: 'BUILD_LINK' });
    return;
  }
  const redirect = waitForRedirect({ institutionId, page, show: update, signal });
  if (page?.navigate(bankUrl)) {
    const watch = setInterval(() => {
      if (!signal.aborted && !page.isClosed()) return;
      clearInterval(watch);
      // After the redirect, the import continues without the popup.
      if (phase === 'bank') update({ phase: 'idle' });
    }, WATCH_MS);
  } else update({ phase: 'bank', bankUrl });

  const ref = await redirect;
  page?.close();
  update(ref ? await waitForImport(ref, signal) : { phase: 'idle', failure: 'IMPORT_TRANSACTIONS' });
}
