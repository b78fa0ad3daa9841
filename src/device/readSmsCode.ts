const TIMEOUT_MS = 10_000;

/** Result of the WebOTP API, which TypeScript doesn't know yet. */
interface OneTimeCode extends Credential {
  code?: string;
}

/**
 * Waits for a text message with a one-time code, and returns the code. Returns undefined after a timeout, if
 * `control` is aborted, or in browsers without the WebOTP API.
 */
export async function readSmsCode(control: AbortController): Promise<string | undefined> {
  if (!('OTPCredential' in window)) return undefined;
  const { signal } = control;
  const timer = setTimeout(() => control.abort(), TIMEOUT_MS);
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
