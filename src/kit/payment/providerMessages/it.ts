import { numberedMessages } from './numberedMessages';

const messages = {
  account_already_exists: 'Questa email è già registrata. Scrivi al supporto dal menù.',
  account_country_invalid_address:
    'Il tuo indirizzo non corrisponde al Paese scelto. Modifica i dati nel profilo e riprova.',
  account_number_invalid: 'Il conto bancario non è valido. Togli gli spazi e controlla i dati.',
  acss_debit_session_incomplete: 'Riprova più tardi. Se il problema continua, scrivi al supporto dal menù.',
  amount_too_large: 'L’importo supera il massimo consentito su Mivelo.',
  amount_too_small: 'L’importo è inferiore al minimo consentito. Scrivi al supporto dal menù.',
  authentication_required:
    'Inserisci il codice della tua banca per autorizzare il pagamento. Se il problema continua, contatta la banca o usa un’altra carta.',
  balance_insufficient: 'Puoi trasferire un importo pari o inferiore al credito disponibile.',
  bank_account_declined: 'Il conto bancario non è supportato. Utilizza un altro conto bancario.',
  bank_account_unusable: 'Il conto bancario non è supportato. Utilizza un altro conto bancario.',
  card_decline_rate_limit_exceeded:
    'La carta è stata rifiutata troppe volte. Controlla i dati e riprova tra 24 ore, oppure usa un’altra carta.',
  card_declined:
    'La carta usata per il pagamento è stata rifiutata. Controlla che abbia credito e che sia attiva per i pagamenti online. Se il problema continua, usa un’altra carta.',
  cardholder_phone_number_required: 'Prima di continuare, controlla il numero di telefono nel tuo profilo.',
  charge_already_captured: 'Questo pagamento è già stato completato.',
  charge_already_refunded: 'Il rimborso è già stato effettuato.',
  charge_disputed: 'Il rimborso non è possibile: la persona ha aperto una contestazione con la sua banca.',
  charge_exceeds_source_limit: 'Riprova più tardi. Se il problema continua, scrivi al supporto dal menù.',
  country_unsupported: 'Il servizio non è attivo nel Paese di residenza scelto.',
  debit_not_authorized:
    'La carta usata per il pagamento è stata rifiutata. Controlla che abbia credito e che sia attiva per i pagamenti online. Se il problema continua, contatta la banca o usa un’altra carta.',
  email_invalid:
    'L’email non è valida. Controlla che sia scritta bene e che non abbia caratteri non ammessi.',
  expired_card: 'La carta è scaduta. Controlla la data di scadenza o usa un’altra carta.',
  incorrect_address: 'L’indirizzo collegato alla carta non è corretto. Controllalo o usa un’altra carta.',
  incorrect_cvc: 'Il codice di sicurezza (CVC) non è corretto. Controllalo o usa un’altra carta.',
  incorrect_number: 'Il numero della carta non è corretto. Controllalo o usa un’altra carta.',
  incorrect_zip: 'Il CAP collegato alla carta non è corretto. Controllalo o usa un’altra carta.',
  instant_payouts_unsupported:
    'Questa carta non accetta i bonifici istantanei. Contatta la banca o usa un’altra carta.',
  insufficient_funds: 'Fondi insufficienti.',
  invalid_card_type: 'Questa carta non è accettata per il pagamento. Usa un’altra carta.',
  invalid_characters: 'Il campo contiene caratteri non ammessi. Togli i caratteri speciali e riprova.',
  invalid_charge_amount: 'L’importo indicato non è valido. Scrivi al supporto dal menù.',
  invalid_cvc: 'Il codice di sicurezza (CVC) non è valido. Controllalo o usa un’altra carta.',
  invalid_expiry_month: 'La data di scadenza non è corretta. Controllala o usa un’altra carta.',
  invalid_expiry_year: 'La data di scadenza non è corretta. Controllala o usa un’altra carta.',
  invalid_number: 'Il numero della carta non è valido. Controllalo o usa un’altra carta.',
  order_creation_failed:
    'Non siamo riusciti a elaborare l’ordine. Controlla i dati e riprova. Se il problema continua, scrivi al supporto dal menù.',
  order_required_settings:
    'Non siamo riusciti a elaborare l’ordine. Controlla i dati e riprova. Se il problema continua, scrivi al supporto dal menù.',
  order_status_invalid:
    'Non siamo riusciti a elaborare l’ordine. Controlla i dati e riprova. Se il problema continua, scrivi al supporto dal menù.',
  order_upstream_timeout: 'Non siamo riusciti a elaborare l’ordine. Riprova più tardi.',
  payment_intent_authentication_failure: 'La carta è stata rifiutata. Usa un’altra carta.',
  payment_method_bank_account_already_verified: 'Il tuo conto bancario è già verificato.',
  payment_method_bank_account_blocked: 'Il tuo conto bancario è bloccato. Scrivi al supporto dal menù.',
  payment_method_billing_details_address_missing:
    'Manca il tuo indirizzo di fatturazione. Compila i campi e riprova.',
  payment_method_provider_decline:
    'Il pagamento è stato rifiutato. Se il problema continua, contatta la banca o usa un’altra carta.',
  payment_method_provider_timeout:
    'Il pagamento non è andato a buon fine. Riprova più tardi. Se il problema continua, contatta la banca o usa un’altra carta.',
  postal_code_invalid: 'Il CAP non è corretto. Correggilo nel tuo profilo e riprova.',
  processing_error: 'C’è stato un problema con il pagamento. Riprova più tardi o usa un’altra carta.',
  refer_to_customer:
    'Il pagamento è stato rifiutato. Controlla che la carta abbia credito e che sia attiva per i pagamenti online. Se il problema continua, contatta la banca o usa un’altra carta.',
  routing_number_invalid: 'Il codice della banca non è valido. Inserisci un codice valido.',
  sensitive_data_access_expired: 'Riprova più tardi. Se il problema continua, scrivi al supporto dal menù.',
  sepa_unsupported_account:
    'Il conto di questo IBAN non accetta bonifici SEPA. Inserisci un IBAN che li accetti.',
  setup_intent_authentication_failure:
    'Non siamo riusciti ad autenticare il tuo metodo di pagamento. Chiedi alla tua banca della direttiva europea 2015/2366 (PSD2).',
  testmode_charges_only: 'Al momento l’admin non può ricevere pagamenti. Riprova più tardi.',
  url_invalid: 'L’indirizzo web non è valido.',
};

const texts = {
  ...numberedMessages('Error', 'Contattare il Servizio Clienti tramite la sezione Aiuto', messages),
  balance_not_aligned: 'Errore, contattare il supporto',
  BANK_ACCOUNT_ALREADY_SAVED: 'Conto bancario già salvato!',
};

export default texts;
