import { settings } from '@/services/settings';
import { AppShellStore } from '@/stores/AppShellStore';
import { ModalStore } from '@/stores/ModalStore';

export async function offerNewerVersion(): Promise<void> {
  const published = await AppShellStore.getVersion();
  if (typeof published === 'number' && published > Number(settings.VERSION)) ModalStore.pending('version');
}
