import { matches } from '../fields/rules';
import type { FormRules } from '../fields/validate';
import type { VaultItem } from './credentialKinds';
import { useCredentialTexts } from './useCredentialTexts';

export function useCredentialRules(names: readonly (keyof VaultItem)[]): FormRules {
  const t = useCredentialTexts();
  const isFilledIn = matches(/\S/, { message: () => t('missing') });
  return Object.fromEntries(names.map((name) => [name, [isFilledIn]]));
}
