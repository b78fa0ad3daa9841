import type { OutsideWindow } from '@/device/openWindow';
import { tabChannel } from '@/device/tabChannel';
import { regexTable } from '@/lib/regexTable';
import { sleep } from '@/lib/sleep';
import { failureKind, toResult } from '@/services/AppError';
import { confirmChange } from '@/services/confirmChange';
import { askImport, type BankAnswer, buildLink, reportFallback, startImport } from './bankRequests';

export type BankFailure = 'BUILD_LINK' | 'IMPORT_TRANSACTIONS' | 'NO_TRANSACTIONS';

/** How somebody's way through the bank stands. */
export type BankState =
  | { phase: 'idle'; failure?: BankFailure }
  /** With the address of the bank's page where no window shows it. */
  | { phase: 'bank'; address?: string }
  | { phase: 'import' }
  /** The transactions are there, under this reference. */
  | { phase: 'imported'; ref: string };

interface Way {
  institutionId: string;
  /** Where the bank's page opens; none on phones, where it lies over ours. */
  page: OutsideWindow | undefined;
  show: (state: BankState) => void;
  /** Ends the way. */
  signal: AbortSignal;
}

const WATCH_MS = 200;
const PAUSE_MS = 1000;

/** What the bank's page sends the browser back with comes from another window. */
function waitForAnswer({ page, show, signal }: Way): Promise<string | undefined> {
  const channel = tabChannel('nordigen_channel');
  signal.addEventListener('abort', () => channel.close());
  return new Promise((resolve) => {
    channel.onmessage = async ({ data }) => {
      const answer: BankAnswer = JSON.parse(data);
      const ref = answer.error ? null : answer.ref;
      show({ phase: 'import' });
      const [failure] = await toResult(ref ? beginImport(ref) : reportFallback(answer));
      // Any link can post here. The service knows the references that it gave this user.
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
  confirmChange(startImport(ref), async () => Boolean(await askImport(ref, Date.now())));

async function waitForImport(ref: string, signal: AbortSignal): Promise<BankState> {
  const ends: Record<string, BankState> = {
    SUCCESS: { phase: 'imported', ref },
    FAILED: { phase: 'idle', failure: 'IMPORT_TRANSACTIONS' },
    NO_TRANSACTIONS: { phase: 'idle', failure: 'NO_TRANSACTIONS' },
  };
  const time = Date.now();
  while (!signal.aborted) {
    const [, status = ''] = await toResult(askImport(ref, time));
    const end = ends[status];
    if (end) return end;
    await sleep(PAUSE_MS);
  }
  return { phase: 'idle' };
}

/** Leads through the bank's page and waits until its transactions are there. */
export async function connectBank({ institutionId, page, show, signal }: Way): Promise<void> {
  let phase: BankState['phase'];
  const tell = (state: BankState) => {
    if (signal.aborted) return;
    ({ phase } = state);
    show(state);
  };
  signal.addEventListener('abort', () => page?.close());

  tell({ phase: 'bank' });
  const [, address = ''] = await toResult(buildLink(institutionId));
  if (signal.aborted) return;
  if (!regexTable.link.test(address)) {
    page?.close();
    tell({ phase: 'idle', failure: 'BUILD_LINK' });
    return;
  }
  const answer = waitForAnswer({ institutionId, page, show: tell, signal });
  if (page?.leadTo(address)) {
    const watch = setInterval(() => {
      if (!signal.aborted && !page.isClosed()) return;
      clearInterval(watch);
      // An answer may still be on its way.
      if (phase === 'bank') tell({ phase: 'idle' });
    }, WATCH_MS);
  } else tell({ phase: 'bank', address });

  const ref = await answer;
  page?.close();
  tell(ref ? await waitForImport(ref, signal) : { phase: 'idle', failure: 'IMPORT_TRANSACTIONS' });
}
