const TIMEOUT_MS = 10_000;

/** Result of the WebOTP API, which TypeScript doesn't know yet. */
interface OneTimeCode extends Credential {
  code?: string;
}

/**
 * Waits for a text message with a one-time code, and returns the code. Returns undefined after a timeout, if
 * `controller` is aborted, or in browsers without the WebOTP API.
 */
export async function readSmsCode(controller: AbortController): Promise<string | undefined> {
  if (!('OTPCredential' in window)) return undefined;
  const { signal } = controller;
  const timer = setTimeout(() => controller.abort(), TIMEOUT_MS);
  try {
    const options = { otp: { transport: ['sms'] }, signal } as CredentialRequestOptions;
    const credential: OneTimeCode | null = await navigator.credentials.get(options);
    return credential?.code;
  } catch (failure) {
    if (!signal.aborted) console.error('Failed to receive SMS', failure);
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
