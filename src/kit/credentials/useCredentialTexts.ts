import { useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { credentialTexts } from './credentialTexts';

export const useCredentialTexts = () => useNamespacedTranslation('Credentials', credentialTexts).t;
