import { useTexts } from './useTexts';

/** Returns a function for the displayed name of a service. Only the name of custom groups is translated. */
export function useServiceName(): (name: string) => string {
  const { t } = useTexts();
  return (name) => (name === 'Custom' ? t('ServiceName.custom') : name);
}
