import { useTexts } from './useTexts';

/** Gives the name that a service has on screen. What people make up themselves has one in each language. */
export function useServiceName(): (name: string) => string {
  const { t } = useTexts();
  return (name) => (name === 'Custom' ? t('ServiceName.custom') : name);
}
