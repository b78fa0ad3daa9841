import { hasUnsavedInput } from '@/device/unsavedInput';
import { settings } from '@/services/settings';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';

export async function offerNewerVersion(): Promise<void> {
  const published = await AppShellStore.getVersion();
  if (typeof published !== 'number' || published <= Number(settings.VERSION)) return;
  // On a slow line the answer comes when somebody has long begun to write.
  ModalStore.pending('version', undefined, { hasTyped: hasUnsavedInput() });
}
