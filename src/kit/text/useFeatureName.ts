import { type OwnTexts, useNamespacedTranslation } from '../hooks/useNamespacedTranslation';

const names: OwnTexts = {
  en: {
    AUTO_PAYOUT_FEATURE: 'Automatic Bank Transfer',
    NO_FEE: 'No More Commissions',
    DEDICATED_SUPPORT: 'Custom Support',
  },
  es: {
    AUTO_PAYOUT_FEATURE: 'Retiros automáticos',
    NO_FEE: 'Sin gastos de gestión',
    DEDICATED_SUPPORT: 'Soporte dedicado',
  },
  it: {
    AUTO_PAYOUT_FEATURE: 'Prelievi automatici',
    NO_FEE: 'Senza costi di servizio',
    DEDICATED_SUPPORT: 'Supporto dedicato',
  },
  pt: {
    AUTO_PAYOUT_FEATURE: 'Levantamentos automáticos',
    NO_FEE: 'Sem taxa de serviço',
    DEDICATED_SUPPORT: 'Suporte dedicado',
  },
};

export function useFeatureName(tag: string): string {
  const { t } = useNamespacedTranslation('useFeatureName', names);
  return t(tag, { defaultValue: tag });
}
