import type { Account } from './accounts.ts';

export type Texts = [en: string, es: string, it: string, pt: string];
export interface Ticket {
  accountId: number;
  subject: string;
  /** HTML, as the help desk displays it. */
  content: string;
  at: number;
}

export const supportSeeds = () => ({
  /** Newest first. */
  tickets: [] as Ticket[],
});

export const inLanguage = (texts: Texts, language: Account['lang'] | undefined): string =>
  texts[Math.max(0, ['en', 'es', 'it', 'pt'].indexOf(language ?? ''))] as string;

export const questions: { tag: string; title: Texts; text: Texts }[] = [
  {
    tag: 'how',
    title: [
      'How does Mivelo work?',
      '¿Cómo funciona Mivelo?',
      'Come funziona Mivelo?',
      'Como funciona a Mivelo?',
    ],
    text: [
      'Somebody shares a subscription, the others join and pay their share. We collect the money and keep it safe until everybody has had access.',
      'Una persona comparte una suscripción; las demás se unen y pagan su cuota. Cobramos el dinero y lo guardamos hasta que todo el grupo ha tenido acceso.',
      'Una persona condivide un abbonamento, le altre entrano nel gruppo e pagano la loro quota. Noi incassiamo i soldi e li custodiamo finché tutti hanno avuto accesso.',
      'Uma pessoa partilha uma subscrição; as outras entram no grupo e pagam a sua quota. Recebemos o dinheiro e guardamo-lo até todos terem tido acesso.',
    ],
  },
  {
    tag: 'withdraw',
    title: [
      'When can I withdraw my money?',
      '¿Cuándo puedo retirar mi dinero?',
      'Quando posso prelevare i miei soldi?',
      'Quando posso levantar o meu dinheiro?',
    ],
    text: [
      '25 days after a payment. Of small amounts we keep {CURRENCY}1 for the transfer.',
      '25 días después de cada pago. De los importes pequeños nos quedamos {CURRENCY}1 por la transferencia.',
      '25 giorni dopo ogni pagamento. Sugli importi piccoli tratteniamo {CURRENCY}1 per il bonifico.',
      '25 dias depois de cada pagamento. Nos valores pequenos ficamos com {CURRENCY}1 pela transferência.',
    ],
  },
  {
    tag: 'refund',
    title: [
      'The service doesn’t work. Do I get my money back?',
      'El servicio no funciona. ¿Me devuelven el dinero?',
      'Il servizio non funziona. Posso avere un rimborso?',
      'O serviço não funciona. Recebo o meu dinheiro de volta?',
    ],
    text: [
      'Tell the admin first, in the group’s chat. Who gets no help can ask for a refund within 25 days.',
      'Díselo primero al admin en el chat del grupo. Si no te ayuda, puedes pedir un reembolso en 25 días.',
      'Scrivi prima all’admin nella chat del gruppo. Se non ti aiuta, puoi chiedere un rimborso entro 25 giorni.',
      'Fala primeiro com o admin no chat do grupo. Se não te ajudar, podes pedir um reembolso no prazo de 25 dias.',
    ],
  },
  {
    tag: 'leave',
    title: [
      'How do I leave a group?',
      '¿Cómo salgo de un grupo?',
      'Come lascio un gruppo?',
      'Como saio de um grupo?',
    ],
    text: [
      'Open the group and choose “Leave the group”. You keep access until the end of the period that you paid for.',
      'Abre el grupo y elige “Salir del grupo”. Mantienes el acceso hasta el final del periodo que has pagado.',
      'Apri il gruppo e scegli “Lascia il gruppo”. Mantieni l’accesso fino alla fine del periodo che hai pagato.',
      'Abre o grupo e escolhe “Sair do grupo”. Manténs o acesso até ao fim do período que pagaste.',
    ],
  },
];

export const categories: { id: number; name: Texts; within: { id: number; name: Texts }[] }[] = [
  {
    id: 1,
    name: ['My groups', 'Mis grupos', 'I miei gruppi', 'Os meus grupos'],
    within: [
      {
        id: 11,
        name: ['I can’t get in', 'No consigo entrar', 'Non riesco ad accedere', 'Não consigo entrar'],
      },
      {
        id: 12,
        name: [
          'The admin doesn’t answer',
          'El admin no responde',
          'L’admin non risponde',
          'O admin não responde',
        ],
      },
      { id: 13, name: ['Something else', 'Otra cosa', 'Altro', 'Outra coisa'] },
    ],
  },
  {
    id: 2,
    name: ['Payments and refunds', 'Pagos y reembolsos', 'Pagamenti e rimborsi', 'Pagamentos e reembolsos'],
    within: [
      {
        id: 21,
        name: ['A payment failed', 'Un pago ha fallado', 'Un pagamento non riuscito', 'Um pagamento falhou'],
      },
      { id: 22, name: ['A refund', 'Un reembolso', 'Un rimborso', 'Um reembolso'] },
    ],
  },
  {
    id: 3,
    name: ['Wallet and withdrawals', 'Wallet y retiros', 'Wallet e prelievi', 'Carteira e levantamentos'],
    within: [
      { id: 31, name: ['My verification', 'Mi verificación', 'La mia verifica', 'A minha verificação'] },
      {
        id: 32,
        name: [
          'My money hasn’t arrived',
          'Mi dinero no ha llegado',
          'I miei soldi non sono arrivati',
          'O meu dinheiro não chegou',
        ],
      },
    ],
  },
  {
    id: 4,
    name: ['My account', 'Mi cuenta', 'Il mio account', 'A minha conta'],
    within: [
      { id: 41, name: ['Logging in', 'Iniciar sesión', 'Accesso', 'Iniciar sessão'] },
      { id: 42, name: ['Something else', 'Otra cosa', 'Altro', 'Outra coisa'] },
    ],
  },
];
