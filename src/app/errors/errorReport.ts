import { maskedAddress } from '@/lib/address';
import { feedbackClient } from '@/services/clients';
import { UserRecord } from '@/stores/user/UserRecord';

/** What was thrown, as text. A value that can't be written must not bring down the screen that reports it. */
function rawTextOf(thrown: unknown): string {
  try {
    return JSON.stringify(thrown) ?? '{}';
  } catch {
    return '{}';
  }
}

/** Tells the operator about a crashed screen. Nobody waits for the answer. */
export function reportError(thrown: unknown): void {
  const { message, stack } = Object(thrown);
  const entry = {
    userId: UserRecord.user.id ?? null,
    raw: rawTextOf(thrown),
    message,
    stackTrace: stack,
    source: 'error-boundary',
    path: maskedAddress(window.location.href),
    userAgent: navigator.userAgent,
  };
  void feedbackClient.post('/client/saveLog', entry);
}
