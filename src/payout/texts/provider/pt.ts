import providerMessages from '@/kit/payment/providerMessages/pt';
import type en from './en';

export default {
  Errors: providerMessages,
} satisfies typeof en;
