import providerMessages from '@/kit/payment/providerMessages/pt';
import type en from './en';

export default {
  Errors: {
    ...providerMessages,
    payout_not_allowed: 'De momento não podes levantar dinheiro',
    account_not_verified: 'Primeiro, a tua conta tem de ser verificada',
    bank_account_not_found: 'Já não tens nenhuma conta bancária aqui',
    invalid_amount: 'Esta quantia já não está disponível',
  },
} satisfies typeof en;
