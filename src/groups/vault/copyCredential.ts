import { copyText } from '@/device/clipboard';
import type { VaultItem } from '@/kit/credentials/credentialKinds';
import { toResult } from '@/services/AppError';
import { ToastStore } from '@/stores/ToastStore';
import { CryptoStore } from './CryptoStore';

/** Copies the current value from the service, as the owner may have changed it since it was loaded. */
export async function copyCredential(name: keyof VaultItem, isHidden: boolean): Promise<boolean> {
  const reading = CryptoStore.read(name);
  const isCopied = await copyText(reading);
  if (isCopied === undefined) return false;
  if (isCopied) return ToastStore.success('Touchable.clipboard');
  const [failure] = await toResult(reading);
  if (failure) return ToastStore.failure(failure, 'CryptoStore.decryptSymmetricKey');
  return ToastStore.error(isHidden ? 'Touchable.hidden' : 'Touchable.clipboard');
}
