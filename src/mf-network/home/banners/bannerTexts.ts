import type { OwnTexts } from '@/kit/hooks/useNamespacedTranslation';

export const freeMonthsTexts: OwnTexts = {
  en: {
    title: 'Free for you <1>PROMO</1>',
    desc: 'Get your part for free',
    button: 'Create a sharing group',
  },
  es: { title: 'Gratis para ti <1>PROMO</1>', desc: 'Consigue tu parte gratis', button: 'Crear un grupo' },
  it: { title: 'Gratis per te <1>PROMO</1>', desc: 'Ricevi gratis la tua parte', button: 'Crea un gruppo' },
  pt: { title: 'Grátis para ti <1>PROMO</1>', desc: 'Recebe a tua parte grátis', button: 'Criar um grupo' },
};

export const androidAppTexts: OwnTexts = {
  en: { title: 'Try our mobile app', desc: 'Save money using your phone' },
  es: { title: 'Prueba nuestra app', desc: 'Ahorra dinero con tu móvil' },
  it: { title: 'Prova la nostra app', desc: 'Risparmia con il tuo telefono' },
  pt: { title: 'Experimenta a nossa app', desc: 'Poupa dinheiro com o teu telemóvel' },
};

export const crossSellingTexts: OwnTexts = {
  en: { title: 'It costs only <1>{{amount}}</1>', desc: 'To enter your second group' },
  es: { title: 'Cuesta solo <1>{{amount}}</1>', desc: 'Entrar en tu segundo grupo' },
  it: { title: 'Costa solo <1>{{amount}}</1>', desc: 'Entrare nel tuo secondo gruppo' },
  pt: { title: 'Custa só <1>{{amount}}</1>', desc: 'Entrar no teu segundo grupo' },
};

export const oneMillionTexts: OwnTexts = {
  en: {
    title: 'We are <1>GROWING!</1>',
    desc: 'We have reached a milestone!',
    desc2: 'Enjoy your <1>{{amount}} discount</1>',
    button: 'Gain',
  },
  es: {
    title: '¡Estamos <1>CRECIENDO!</1>',
    desc: '¡Hemos llegado a una nueva meta!',
    desc2: 'Disfruta de tu <1>descuento de {{amount}}</1>',
    button: 'Aprovechar',
  },
  it: {
    title: 'Stiamo <1>CRESCENDO!</1>',
    desc: 'Abbiamo raggiunto un nuovo traguardo!',
    desc2: 'Goditi il tuo <1>sconto di {{amount}}</1>',
    button: 'Approfitta',
  },
  pt: {
    title: 'Estamos a <1>CRESCER!</1>',
    desc: 'Chegámos a uma nova meta!',
    desc2: 'Aproveita o teu <1>desconto de {{amount}}</1>',
    button: 'Aproveitar',
  },
};

export const viralLoopTexts: OwnTexts = {
  en: { title: 'Earn up to <1>{{amount}}</1>', desc: 'Share Mivelo', button: 'Invite your friends' },
  es: { title: 'Gana hasta <1>{{amount}}</1>', desc: 'Comparte Mivelo', button: 'Invitar a amigos' },
  it: { title: 'Guadagna fino a <1>{{amount}}</1>', desc: 'Condividi Mivelo', button: 'Invita i tuoi amici' },
  pt: { title: 'Ganha até <1>{{amount}}</1>', desc: 'Partilha a Mivelo', button: 'Convidar amigos' },
};

export const storeTexts: OwnTexts = {
  en: {
    NO_FEE: { title: 'Share without fees!', description: '', button: 'Find out how' },
    AUTO_PAYOUT_FEATURE: {
      title: 'Automatic payout',
      description: 'Receive your wallet money automatically!',
      button: 'Find out how',
    },
    DEDICATED_SUPPORT: {
      title: 'Have Dedicated Support',
      description: 'Quick response times with phone call support.',
      button: 'Find out how',
    },
    MV_STORE: {
      title: 'Discover the MV Store',
      description: 'Activate new features',
      button: 'Go to the MV Store',
    },
    PREMIUM: { title: 'Activate Premium features!', description: '', button: 'Go to the MV Store' },
  },
  es: {
    NO_FEE: { title: '¡Comparte sin gastos!', description: '', button: 'Descubre cómo' },
    AUTO_PAYOUT_FEATURE: {
      title: 'Retiro automático',
      description: '¡Recibe el dinero de tu Wallet automáticamente!',
      button: 'Descubre cómo',
    },
    DEDICATED_SUPPORT: {
      title: 'Soporte dedicado',
      description: 'Respuestas rápidas, también por teléfono.',
      button: 'Descubre cómo',
    },
    MV_STORE: {
      title: 'Descubre MV Store',
      description: 'Activa nuevas funciones',
      button: 'Ir a MV Store',
    },
    PREMIUM: { title: '¡Activa las funciones Premium!', description: '', button: 'Ir a MV Store' },
  },
  it: {
    NO_FEE: { title: 'Condividi senza costi!', description: '', button: 'Scopri come' },
    AUTO_PAYOUT_FEATURE: {
      title: 'Prelievo automatico',
      description: 'Ricevi in automatico i soldi del tuo Wallet!',
      button: 'Scopri come',
    },
    DEDICATED_SUPPORT: {
      title: 'Supporto dedicato',
      description: 'Risposte rapide, anche al telefono.',
      button: 'Scopri come',
    },
    MV_STORE: {
      title: 'Scopri MV Store',
      description: 'Attiva nuove funzioni',
      button: 'Vai a MV Store',
    },
    PREMIUM: { title: 'Attiva le funzioni Premium!', description: '', button: 'Vai a MV Store' },
  },
  pt: {
    NO_FEE: { title: 'Partilha sem taxas!', description: '', button: 'Descobre como' },
    AUTO_PAYOUT_FEATURE: {
      title: 'Levantamento automático',
      description: 'Recebe o dinheiro da tua Carteira automaticamente!',
      button: 'Descobre como',
    },
    DEDICATED_SUPPORT: {
      title: 'Suporte dedicado',
      description: 'Respostas rápidas, também por telefone.',
      button: 'Descobre como',
    },
    MV_STORE: {
      title: 'Descobre a MV Store',
      description: 'Ativa novas funções',
      button: 'Ir para a MV Store',
    },
    PREMIUM: { title: 'Ativa as funções Premium!', description: '', button: 'Ir para a MV Store' },
  },
};
