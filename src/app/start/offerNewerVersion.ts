import { hasUnsavedInput } from '@/device/unsavedInput';
import { settings } from '@/services/settings';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';

export async function offerNewerVersion(): Promise<void> {
  const publishedVersion = await AppShellStore.getVersion();
  if (typeof publishedVersion !== 'number' || publishedVersion <= Number(settings.VERSION)) return;
  // On a slow connection, the user may already be typing when the response arrives.
  ModalStore.pending('version', undefined, { hasTyped: hasUnsavedInput() });
}
