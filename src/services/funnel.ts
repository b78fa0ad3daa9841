import { camelCase } from '@/lib/keyCase';
import { isError } from './AppError';
import { umsClient } from './clients';
import { SessionRecorder } from './recorder/SessionRecorder';

/**
 * Reports that the user has reached a step, e.g. "credit_card_saved". Returns false if the request failed.
 */
export async function recordFunnelStep(step: string): Promise<boolean> {
  const response = await umsClient.post('/updateFunnel', { column: camelCase(step) });
  if (isError(response)) return false;
  SessionRecorder.funnel(step);
  return true;
}
