import providerMessages from '@/kit/payment/providerMessages/it';
import type en from './en';

export default {
  Errors: {
    ...providerMessages,
    payout_not_allowed: 'In questo momento non puoi prelevare',
    account_not_verified: 'Prima il tuo account va verificato',
    bank_account_not_found: 'Non hai più un conto bancario qui',
    invalid_amount: 'Questa somma non è più disponibile',
  },
} satisfies typeof en;
