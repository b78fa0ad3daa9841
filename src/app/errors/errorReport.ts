import { maskedUrl } from '@/lib/urls';
import { feedbackClient } from '@/services/clients';
import { UserRecord } from '@/stores/user/UserRecord';

/** Serializes a thrown value. Returns '{}' if that fails, for example for cyclic objects. */
function rawTextOf(thrown: unknown): string {
  try {
    return JSON.stringify(thrown) ?? '{}';
  } catch {
    return '{}';
  }
}

export function reportError(thrown: unknown): void {
  const { message, stack } = Object(thrown);
  const entry = {
    userId: UserRecord.user.id ?? null,
    raw: rawTextOf(thrown),
    message,
    stackTrace: stack,
    source: 'error-boundary',
    path: maskedUrl(window.location.href),
    userAgent: navigator.userAgent,
  };
  void feedbackClient.post('/client/saveLog', entry);
}
