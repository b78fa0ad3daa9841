import { latestOnly } from '@/lib/latestOnly';
import type { Prompt } from './PromptStore';

/** `PromptStore.wait` for stores that come with the log-in, where nothing opens by itself. */
export async function openInTurn(name: string, prompt: Prompt): Promise<void> {
  const isSamePerson = latestOnly().start();
  const file = await import('./PromptStore').catch(console.warn);
  if (isSamePerson()) file?.PromptStore.wait(name, prompt);
}
