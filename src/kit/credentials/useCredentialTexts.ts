import { useNamespacedTranslation } from '../useNamespacedTranslation';
import { credentialTexts } from './credentialTexts';

export const useCredentialTexts = () => useNamespacedTranslation('Credentials', credentialTexts).t;
