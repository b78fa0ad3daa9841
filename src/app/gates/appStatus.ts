const ANSWER_LIMIT_MS = 8000;

export interface AppStatus {
  status?: string;
}

/** Asks the operator's status file whether the app is open. Whatever goes wrong with the file, the app runs. */
export async function fetchAppStatus(address: string): Promise<AppStatus> {
  try {
    const reply = await fetch(address, { signal: AbortSignal.timeout(ANSWER_LIMIT_MS) });
    return Object(await reply.json());
  } catch (error) {
    console.error('Error loading app.json', error);
    return { status: 'ERROR' };
  }
}
