import providerMessages from '@/kit/payment/providerMessages/it';
import type en from './en';

export default {
  Errors: providerMessages,
} satisfies typeof en;
