import { registerPlugin } from '@capacitor/core';

interface ClipboardPlugin {
  write(content: { string: string }): Promise<void>;
}

const Clipboard = registerPlugin<ClipboardPlugin>('Clipboard', {
  web: { write: ({ string }: { string: string }) => navigator.clipboard.writeText(string) },
});

/** Copies a text. Answers false when the device refuses. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await Clipboard.write({ string: text });
    return true;
  } catch {
    return false;
  }
}
