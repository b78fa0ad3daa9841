// Error messages of the payment provider, in the language of its fields.
(() => {
  window.sandboxOutside ??= {};

  const texts = {
    incomplete_number: [
      'Your card number is incomplete.',
      'El número de la tarjeta está incompleto.',
      'Il numero della carta è incompleto.',
      'O número do cartão está incompleto.',
    ],
    invalid_number: [
      'Your card number is invalid.',
      'El número de la tarjeta no es válido.',
      'Il numero della carta non è valido.',
      'O número do cartão é inválido.',
    ],
    incomplete_expiry: [
      'The expiry date is incomplete.',
      'La fecha de caducidad está incompleta.',
      'La data di scadenza è incompleta.',
      'A data de validade está incompleta.',
    ],
    invalid_expiry_month: [
      'The expiry month is invalid.',
      'El mes de caducidad no es válido.',
      'Il mese di scadenza non è valido.',
      'O mês de validade é inválido.',
    ],
    invalid_expiry_year_past: [
      'The expiry date is in the past.',
      'La fecha de caducidad ya ha pasado.',
      'La data di scadenza è già passata.',
      'A data de validade já passou.',
    ],
    incomplete_cvc: [
      'The security code is incomplete.',
      'El código de seguridad está incompleto.',
      'Il codice di sicurezza è incompleto.',
      'O código de segurança está incompleto.',
    ],
    incomplete_iban: [
      'The IBAN is incomplete.',
      'El IBAN está incompleto.',
      "L'IBAN è incompleto.",
      'O IBAN está incompleto.',
    ],
    invalid_iban: [
      'The IBAN is invalid.',
      'El IBAN no es válido.',
      "L'IBAN non è valido.",
      'O IBAN é inválido.',
    ],
    card_declined: [
      'Your card was declined.',
      'La tarjeta ha sido rechazada.',
      'La carta è stata rifiutata.',
      'O cartão foi recusado.',
    ],
    incorrect_cvc: [
      'The security code is wrong.',
      'El código de seguridad es incorrecto.',
      'Il codice di sicurezza è errato.',
      'O código de segurança está incorreto.',
    ],
    setup_intent_authentication_failure: [
      'Your bank did not confirm the card.',
      'Tu banco no ha confirmado la tarjeta.',
      'La tua banca non ha confermato la carta.',
      'O seu banco não confirmou o cartão.',
    ],
    payment_intent_authentication_failure: [
      'Your bank did not confirm the payment.',
      'Tu banco no ha confirmado el pago.',
      'La tua banca non ha confermato il pagamento.',
      'O seu banco não confirmou o pagamento.',
    ],
    account_number_invalid: [
      'The account number is invalid.',
      'El número de cuenta no es válido.',
      'Il numero di conto non è valido.',
      'O número da conta é inválido.',
    ],
    routing_number_invalid: [
      'The bank code is invalid.',
      'El código del banco no es válido.',
      'Il codice della banca non è valido.',
      'O código do banco é inválido.',
    ],
    resource_missing: [
      'There is no such request.',
      'La solicitud no existe.',
      'La richiesta non esiste.',
      'O pedido não existe.',
    ],
  };
  const offline = [
    'The payment provider could not be reached.',
    'No se ha podido contactar con el proveedor de pagos.',
    'Il fornitore dei pagamenti non è raggiungibile.',
    'Não foi possível contactar o fornecedor de pagamentos.',
  ];
  const languages = ['en', 'es', 'it', 'pt'];

  function typeOf(code) {
    if (!code) return 'api_connection_error';
    if (/^(incomplete|invalid)_/.test(code)) return 'validation_error';
    return /^(card|incorrect)_/.test(code) ? 'card_error' : 'invalid_request_error';
  }

  /** Returns the error for a code. Without a code, it is a connection error. */
  window.sandboxOutside.paymentError = (code, locale = '') => {
    const language = Math.max(0, languages.indexOf(locale.slice(0, 2)));
    return {
      code,
      type: typeOf(code),
      message: (code ? (texts[code] ?? [code]) : offline)[language] ?? code,
    };
  };
})();
