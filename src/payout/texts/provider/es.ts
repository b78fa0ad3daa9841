import providerMessages from '@/kit/payment/providerMessages/es';
import type en from './en';

export default {
  Errors: {
    ...providerMessages,
    payout_not_allowed: 'Ahora mismo no puedes retirar dinero',
    account_not_verified: 'Primero hay que verificar tu cuenta',
    bank_account_not_found: 'Ya no tienes ninguna cuenta bancaria aquí',
    invalid_amount: 'Esta cantidad ya no está disponible',
  },
} satisfies typeof en;
