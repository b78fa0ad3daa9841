import providerMessages from '@/kit/payment/providerMessages/es';
import type en from './en';

export default {
  Errors: providerMessages,
} satisfies typeof en;
