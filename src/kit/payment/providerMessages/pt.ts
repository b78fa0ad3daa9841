import { numberedMessages } from './numberedMessages';

const messages = {
  account_already_exists: 'Este email já está registado. Escreve ao suporte a partir do menu.',
  account_country_invalid_address:
    'A tua morada não corresponde ao país escolhido. Altera os dados no teu perfil e tenta de novo.',
  account_number_invalid: 'A conta bancária não é válida. Retira os espaços e verifica os dados.',
  acss_debit_session_incomplete:
    'Tenta de novo mais tarde. Se o problema continuar, escreve ao suporte a partir do menu.',
  amount_too_large: 'O montante ultrapassa o máximo permitido na Mivelo.',
  amount_too_small: 'O montante é inferior ao mínimo permitido. Escreve ao suporte a partir do menu.',
  authentication_required:
    'Introduz o código do teu banco para autorizar o pagamento. Se o problema continuar, contacta o banco ou usa outro cartão.',
  balance_insufficient: 'Podes transferir um montante igual ou inferior ao teu saldo disponível.',
  card_decline_rate_limit_exceeded:
    'O cartão foi recusado demasiadas vezes. Verifica os dados e tenta de novo dentro de 24 horas, ou usa outro cartão.',
  card_declined:
    'O cartão usado para o pagamento foi recusado. Verifica se tem saldo e se está ativo para pagamentos online. Se o problema continuar, usa outro cartão.',
  cardholder_phone_number_required: 'Antes de continuares, verifica o número de telefone no teu perfil.',
  charge_already_captured: 'Este pagamento já foi concluído.',
  charge_already_refunded: 'O reembolso já foi feito.',
  charge_disputed: 'O reembolso não é possível: a pessoa abriu uma disputa com o seu banco.',
  country_unsupported: 'O serviço não está ativo no país de residência escolhido.',
  debit_not_authorized:
    'O cartão usado para o pagamento foi recusado. Verifica se tem saldo e se está ativo para pagamentos online. Se o problema continuar, contacta o banco ou usa outro cartão.',
  email_invalid: 'O email não é válido. Verifica se está bem escrito e se não tem caracteres não permitidos.',
  expired_card: 'O cartão expirou. Verifica a data de validade ou usa outro cartão.',
  incorrect_address: 'A morada associada ao cartão não está correta. Verifica-a ou usa outro cartão.',
  incorrect_cvc: 'O código de segurança (CVC) não está correto. Verifica-o ou usa outro cartão.',
  incorrect_number: 'O número do cartão não está correto. Verifica-o ou usa outro cartão.',
  incorrect_zip: 'O código postal associado ao cartão não está correto. Verifica-o ou usa outro cartão.',
  instant_payouts_unsupported:
    'Este cartão não aceita transferências imediatas. Contacta o banco ou usa outro cartão.',
  insufficient_funds: 'Saldo insuficiente.',
  invalid_card_type: 'Este cartão não é aceite para o pagamento. Usa outro cartão.',
  invalid_characters:
    'O campo tem caracteres não permitidos. Retira os caracteres especiais e tenta de novo.',
  invalid_charge_amount: 'O montante indicado não é válido. Escreve ao suporte a partir do menu.',
  invalid_cvc: 'O código de segurança (CVC) não é válido. Verifica-o ou usa outro cartão.',
  invalid_expiry_month: 'A data de validade não está correta. Verifica-a ou usa outro cartão.',
  invalid_expiry_year: 'A data de validade não está correta. Verifica-a ou usa outro cartão.',
  invalid_number: 'O número do cartão não é válido. Verifica-o ou usa outro cartão.',
  order_creation_failed:
    'Não conseguimos processar a encomenda. Verifica os dados e tenta de novo. Se o problema continuar, escreve ao suporte a partir do menu.',
  order_required_settings:
    'Não conseguimos processar a encomenda. Verifica os dados e tenta de novo. Se o problema continuar, escreve ao suporte a partir do menu.',
  order_status_invalid:
    'Não conseguimos processar a encomenda. Verifica os dados e tenta de novo. Se o problema continuar, escreve ao suporte a partir do menu.',
  order_upstream_timeout: 'Não conseguimos processar a encomenda. Tenta de novo mais tarde.',
  payment_method_bank_account_already_verified: 'A tua conta bancária já está verificada.',
  payment_method_bank_account_blocked:
    'A tua conta bancária está bloqueada. Escreve ao suporte a partir do menu.',
  payment_method_billing_details_address_missing:
    'Falta a tua morada de faturação. Preenche os campos e tenta de novo.',
  payment_method_provider_decline:
    'O pagamento foi recusado. Se o problema continuar, contacta o banco ou usa outro cartão.',
  payment_method_provider_timeout:
    'O pagamento não se concluiu. Tenta de novo mais tarde. Se o problema continuar, contacta o banco ou usa outro cartão.',
  postal_code_invalid: 'O código postal não está correto. Corrige-o no teu perfil e tenta de novo.',
  processing_error:
    'Houve um problema ao processar o pagamento. Tenta de novo mais tarde ou usa outro cartão.',
  refer_to_customer:
    'O pagamento foi recusado. Verifica se o cartão tem saldo e se está ativo para pagamentos online. Se o problema continuar, contacta o banco ou usa outro cartão.',
  sensitive_data_access_expired:
    'Tenta de novo mais tarde. Se o problema continuar, escreve ao suporte a partir do menu.',
  sepa_unsupported_account:
    'A conta deste IBAN não aceita transferências SEPA. Introduz um IBAN que as aceite.',
  setup_intent_authentication_failure:
    'Não conseguimos autenticar o teu método de pagamento. Pergunta ao teu banco pela diretiva europeia 2015/2366 (PSD2).',
  testmode_charges_only: 'De momento, o admin não pode receber pagamentos. Tenta de novo mais tarde.',
  url_invalid: 'O endereço web não é válido.',
};

const texts = {
  ...numberedMessages(
    'Erro',
    'Entre em contato com o Atendimento ao Cliente através do Formulário de Ajuda.',
    messages,
  ),
  balance_not_aligned: 'Erro, contate o suporte.',
  BANK_ACCOUNT_ALREADY_SAVED: 'Conta bancária já guardada.',
};

export default texts;
