import { numberedMessages } from './numberedMessages';

const messages = {
  account_already_exists:
    'This email address has already been registered. Contact Customer Service through the Help Form.',
  account_country_invalid_address:
    'Your residential address does not match your selected country. Edit the data in your profile and try again.',
  account_number_invalid:
    'The bank account you entered is invalid. Delete all spaces and make sure the data is correct.',
  acss_debit_session_incomplete:
    'Try again later! If the problem persists, contact Customer Service through the Help Form.',
  amount_too_large: 'The amount exceeds the maximum quantity allowed on Mivelo.',
  amount_too_small:
    'The amount is less than the minimum quantity allowed. Contact Customer Service through the Help Form.',
  authentication_required:
    'Enter the OTP code to authorize the payment. If the problem persists, contact the issuing bank or use another card.',
  balance_insufficient: 'You can transfer any amount equal or inferior to the balance available.',
  card_decline_rate_limit_exceeded:
    'The card used for payment has been rejected too many times. Make sure your data is correct and try again in 24 hours, or use another card.',
  card_declined:
    'The card used for payment has been declined. Make sure you have enough credit and the card is active and enabled for online payments. If the problem persists, use another card.',
  cardholder_phone_number_required:
    'Before continuing you need to check the phone number entered in your Profile section is correct.',
  charge_already_captured: 'The transaction has already been completed.',
  charge_already_refunded: 'The refund has already been issued.',
  charge_disputed:
    'Could not issue the refund. The customer has initiated a dispute with the card issuing bank.',
  country_unsupported: 'The service is not active in the selected country of residence.',
  debit_not_authorized:
    'The card used for payment has been declined. Make sure you have enough credit and the card is active and enabled for online payments. If the problem persists, contact the issuing bank or use another card.',
  email_invalid:
    'The email address entered is invalid (e.g. not formatted correctly). Verify the email address is formatted correctly and include only characters allowed.',
  expired_card: 'The card used has expired. Check the expiration date or use a different card.',
  incorrect_address:
    'The address linked to the card is incorrect. Check the address or use a different card.',
  incorrect_cvc: 'The security code (CVC) is incorrect. Check the security code or use a different card.',
  incorrect_number: 'The card number is incorrect. Check the card number or use a different card.',
  incorrect_zip: 'The ZIP code linked to the card is incorrect. Check the ZIP code or use a different card.',
  instant_payouts_unsupported:
    'This card is not eligible for Instant Payouts. Contact the issuing bank or use another card.',
  insufficient_funds: 'Insufficient funds.',
  invalid_card_type: 'The card used for payment is not supported. Use another card.',
  invalid_characters:
    'The value entered contains characters that are not supported by the field. Delete all special characters and try again.',
  invalid_charge_amount: 'The amount specified is not valid. Contact Customer Service through the Help Form.',
  invalid_cvc: 'The security code (CVC) is invalid. Check the security code or use a different card.',
  invalid_expiry_month:
    'The expiration date is incorrect. Check the expiration date or use a different card.',
  invalid_expiry_year: 'The expiration date is incorrect. Check the expiration date or use a different card.',
  invalid_number: 'Invalid card number. Check card number or use a different card.',
  order_creation_failed:
    'The order could not be processed. Check inserted data and try again. If the problem persists, contact Customer Service through the Help Form.',
  order_required_settings:
    'The order could not be processed. Check inserted data and try again. If the problem persists, contact Customer Service through the Help Form.',
  order_status_invalid:
    'The order could not be processed. Check inserted data and try again. If the problem persists, contact Customer Service through the Help Form.',
  order_upstream_timeout: 'The order could not be processed. Try again later.',
  payment_method_bank_account_already_verified: 'Your bank account has been verified.',
  payment_method_bank_account_blocked:
    'Your bank account has been blocked. Contact Customer Service through the Help Form.',
  payment_method_billing_details_address_missing:
    'Your billing address is missing. Complete the fields and try again.',
  payment_method_provider_decline:
    'Payment has been denied. If the problem persists, contact issuing bank or use another card.',
  payment_method_provider_timeout:
    "The payment hasn't gone through, try again later. If the problem persists, contact issuing bank or use another card.",
  postal_code_invalid:
    'The post code provided is incorrect. Enter a correct post code in your profile section and try again.',
  processing_error: 'An error occurred while processing your payment. Try again later or use another card.',
  refer_to_customer:
    'Payment has been denied. Make sure you have enough credit and the card is active and enabled for online payments. If the problem persists, contact the issuing bank or use another card.',
  sensitive_data_access_expired:
    'Try again later. If the problem persists, contact Customer Service through the Help Form.',
  sepa_unsupported_account:
    'The bank account linked to the IBAN entered does not support SEPA credit transfers. Enter an IBAN that supports SEPA credit transfers.',
  setup_intent_authentication_failure:
    'We can’t manage to authenticate your payment method. Please contact your bank for further details on the 2015/2366 European directive called PSD2 (Payment Services Directive 2).',
  testmode_charges_only: 'The Admin cannot receive payments at the moment. Try again later.',
  url_invalid: 'Invalid URL provided.',
};

const texts = {
  ...numberedMessages('Error', 'Contact Customer Service through the Help Form.', messages),
  balance_not_aligned: 'Error, contact support.',
  BANK_ACCOUNT_ALREADY_SAVED: 'Bank Account already saved.',
};

export default texts;
