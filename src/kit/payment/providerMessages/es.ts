import { numberedMessages } from './numberedMessages';

const messages = {
  account_already_exists: 'Este correo ya está registrado. Escribe a soporte desde el menú.',
  account_country_invalid_address:
    'Tu dirección no corresponde al país que has elegido. Cambia los datos en tu perfil e inténtalo de nuevo.',
  account_number_invalid: 'La cuenta bancaria no es válida. Quita los espacios y revisa los datos.',
  acss_debit_session_incomplete:
    'Inténtalo de nuevo más tarde. Si el problema continúa, escribe a soporte desde el menú.',
  amount_too_large: 'El importe supera el máximo permitido en Mivelo.',
  amount_too_small: 'El importe es inferior al mínimo permitido. Escribe a soporte desde el menú.',
  authentication_required:
    'Introduce el código de tu banco para autorizar el pago. Si el problema continúa, contacta con tu banco o usa otra tarjeta.',
  balance_insufficient: 'Puedes transferir un importe igual o inferior a tu saldo disponible.',
  bank_account_declined: 'La cuenta bancaria no se admite. Usa otra cuenta.',
  bank_account_unusable: 'La cuenta bancaria no se admite. Usa otra cuenta.',
  card_decline_rate_limit_exceeded:
    'La tarjeta ha sido rechazada demasiadas veces. Revisa los datos e inténtalo de nuevo en 24 horas, o usa otra tarjeta.',
  card_declined:
    'La tarjeta utilizada para el pago ha sido rechazada. Comprueba que tenga saldo y que esté activa para pagos en línea. Si el problema continúa, usa otra tarjeta.',
  cardholder_phone_number_required: 'Antes de continuar, comprueba el número de teléfono en tu perfil.',
  charge_already_captured: 'Este pago ya se ha completado.',
  charge_already_refunded: 'El reembolso ya se ha hecho.',
  charge_disputed: 'No se puede hacer el reembolso: la persona ha abierto una disputa con su banco.',
  charge_exceeds_source_limit:
    'Inténtalo de nuevo más tarde. Si el problema continúa, escribe a soporte desde el menú.',
  country_unsupported: 'El servicio no está activo en el país de residencia elegido.',
  debit_not_authorized:
    'La tarjeta utilizada para el pago ha sido rechazada. Comprueba que tenga saldo y que esté activa para pagos en línea. Si el problema continúa, contacta con tu banco o usa otra tarjeta.',
  email_invalid:
    'El correo no es válido. Revisa que esté bien escrito y que no tenga caracteres no permitidos.',
  expired_card: 'La tarjeta ha caducado. Revisa la fecha de caducidad o usa otra tarjeta.',
  incorrect_address: 'La dirección vinculada a la tarjeta no es correcta. Revísala o usa otra tarjeta.',
  incorrect_cvc: 'El código de seguridad (CVC) no es correcto. Revísalo o usa otra tarjeta.',
  incorrect_number: 'El número de la tarjeta no es correcto. Revísalo o usa otra tarjeta.',
  incorrect_zip: 'El código postal vinculado a la tarjeta no es correcto. Revísalo o usa otra tarjeta.',
  instant_payouts_unsupported:
    'Esta tarjeta no admite transferencias inmediatas. Contacta con tu banco o usa otra tarjeta.',
  insufficient_funds: 'Fondos insuficientes.',
  invalid_card_type: 'Esta tarjeta no se admite para el pago. Usa otra tarjeta.',
  invalid_characters:
    'El campo tiene caracteres no permitidos. Quita los caracteres especiales e inténtalo de nuevo.',
  invalid_charge_amount: 'El importe indicado no es válido. Escribe a soporte desde el menú.',
  invalid_cvc: 'El código de seguridad (CVC) no es válido. Revísalo o usa otra tarjeta.',
  invalid_expiry_month: 'La fecha de caducidad no es correcta. Revísala o usa otra tarjeta.',
  invalid_expiry_year: 'La fecha de caducidad no es correcta. Revísala o usa otra tarjeta.',
  invalid_number: 'El número de la tarjeta no es válido. Revísalo o usa otra tarjeta.',
  order_creation_failed:
    'No hemos podido tramitar el pedido. Revisa los datos e inténtalo de nuevo. Si el problema continúa, escribe a soporte desde el menú.',
  order_required_settings:
    'No hemos podido tramitar el pedido. Revisa los datos e inténtalo de nuevo. Si el problema continúa, escribe a soporte desde el menú.',
  order_status_invalid:
    'No hemos podido tramitar el pedido. Revisa los datos e inténtalo de nuevo. Si el problema continúa, escribe a soporte desde el menú.',
  order_upstream_timeout: 'No hemos podido tramitar el pedido. Inténtalo de nuevo más tarde.',
  payment_intent_authentication_failure: 'La tarjeta ha sido rechazada. Usa otra tarjeta.',
  payment_method_bank_account_already_verified: 'Tu cuenta bancaria ya está verificada.',
  payment_method_bank_account_blocked: 'Tu cuenta bancaria está bloqueada. Escribe a soporte desde el menú.',
  payment_method_billing_details_address_missing:
    'Falta tu dirección de facturación. Rellena los campos e inténtalo de nuevo.',
  payment_method_provider_decline:
    'El pago ha sido rechazado. Si el problema continúa, contacta con tu banco o usa otra tarjeta.',
  payment_method_provider_timeout:
    'El pago no se ha completado. Inténtalo de nuevo más tarde. Si el problema continúa, contacta con tu banco o usa otra tarjeta.',
  postal_code_invalid: 'El código postal no es correcto. Corrígelo en tu perfil e inténtalo de nuevo.',
  processing_error:
    'Ha habido un problema al procesar el pago. Inténtalo de nuevo más tarde o usa otra tarjeta.',
  refer_to_customer:
    'El pago ha sido rechazado. Comprueba que la tarjeta tenga saldo y que esté activa para pagos en línea. Si el problema continúa, contacta con tu banco o usa otra tarjeta.',
  routing_number_invalid: 'El número del banco no es válido. Introduce uno válido.',
  sensitive_data_access_expired:
    'Inténtalo de nuevo más tarde. Si el problema continúa, escribe a soporte desde el menú.',
  sepa_unsupported_account:
    'La cuenta de este IBAN no admite transferencias SEPA. Introduce un IBAN que las admita.',
  setup_intent_authentication_failure:
    'No hemos podido autenticar tu método de pago. Pregunta a tu banco por la directiva europea 2015/2366 (PSD2).',
  testmode_charges_only: 'El admin no puede recibir pagos en este momento. Inténtalo de nuevo más tarde.',
  url_invalid: 'La dirección web no es válida.',
};

const texts = {
  ...numberedMessages(
    'Error',
    'Ponte en contacto con el servicio de atención al cliente en la sección de ayuda',
    messages,
  ),
  balance_not_aligned: 'Error, contactar asistencia',
  BANK_ACCOUNT_ALREADY_SAVED: '¡Cuenta bancaria guardada!',
};

export default texts;
