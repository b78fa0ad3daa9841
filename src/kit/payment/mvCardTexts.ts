import type { OwnTexts } from '../hooks/useNamespacedTranslation';

export const mvCardTexts: OwnTexts = {
  en: {
    wallet: { title: 'Wallet Mivelo', description: 'Available balance' },
    cardNumber: 'Card Number',
    cardPlaceholder: '•••• •••• •••• {{last4}}',
    modify: 'Change',
    canUse: 'You can use',
    expirationDate: 'Expiry Date',
    securityCode: 'Security Code',
    error: 'Oops something went wrong, please try later',
  },
  es: {
    wallet: { title: 'Wallet Mivelo', description: 'Saldo disponible' },
    cardNumber: 'Número de tarjeta',
    cardPlaceholder: '•••• •••• •••• {{last4}}',
    modify: 'Cambiar',
    canUse: 'Puedes usar',
    expirationDate: 'Caducidad',
    securityCode: 'Código CVC',
    error: 'Algo ha ido mal. Inténtalo más tarde.',
  },
  it: {
    wallet: { title: 'Wallet Mivelo', description: 'Credito disponibile' },
    cardNumber: 'Numero della carta',
    cardPlaceholder: '•••• •••• •••• {{last4}}',
    modify: 'Cambia',
    canUse: 'Puoi usare',
    expirationDate: 'Scadenza',
    securityCode: 'Codice CVC',
    error: 'Qualcosa è andato storto. Riprova più tardi.',
  },
  pt: {
    wallet: { title: 'Carteira Mivelo', description: 'Saldo disponível' },
    cardNumber: 'Número do cartão',
    cardPlaceholder: '•••• •••• •••• {{last4}}',
    modify: 'Alterar',
    canUse: 'Podes usar',
    expirationDate: 'Validade',
    securityCode: 'Código CVC',
    error: 'Algo correu mal. Tenta mais tarde.',
  },
};
