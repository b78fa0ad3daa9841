const PATIENCE_MS = 10_000;

/** Not every browser has it, and TypeScript knows nothing of it yet. */
interface OneTimeCode extends Credential {
  code?: string;
}

/** The code of a text message that arrives now, where the browser reads it out; nothing else. `control` ends the wait. */
export async function readSmsCode(control: AbortController): Promise<string | undefined> {
  if (!('OTPCredential' in window)) return undefined;
  const { signal } = control;
  const timer = setTimeout(() => control.abort(), PATIENCE_MS);
  try {
    const request = { otp: { transport: ['sms'] }, signal } as CredentialRequestOptions;
    const found: OneTimeCode | null = await navigator.credentials.get(request);
    return found?.code;
  } catch (failure) {
    if (!signal.aborted) console.error('Failed to receive SMS', failure);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
