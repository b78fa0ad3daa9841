import { renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { i18nInstance } from '@/lib/translation/i18nInstance';
import { useStripeTranslation } from './useStripeTranslation';

it.each([
  ['en', 'insufficient_funds', 'Error ST1053 - Insufficient funds.'],
  ['en', 'account_already_exists', /^Error ST1010 - /],
  ['en', 'url_invalid', /^Error ST1142 - /],
  ['es', 'card_declined', /^Error ST1030 - La tarjeta utilizada para el pago ha sido rechazada\./],
  ['pt', 'account_invalid', /^Erro ST1013 - Entre em contato/],
  ['it', 'balance_not_aligned', 'Errore, contattare il supporto'],
  ['it', 'never_heard_of', 'never_heard_of'],
])('in the language "%s", translates the error code "%s"', (language, code, message) => {
  i18nInstance.changeLanguage(language);
  expect(renderHook(useStripeTranslation).result.current.tStripe(code)).toMatch(message);
});
