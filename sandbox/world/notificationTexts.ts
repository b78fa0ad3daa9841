// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the app fills the values in
import type { Notification } from '../seeds/notifications.ts';

type Texts = [en: string, es: string, it: string, pt: string];

const LANGUAGES = ['en', 'es', 'it', 'pt'];

const relationLine = (texts: Texts): Texts => {
  const [en, es, it, pt] = texts;
  return [
    `${en}.Relation: \${relation}`,
    `${es}.Relación: \${relation}`,
    `${it}.Relazione: \${relation}`,
    `${pt}.Relação: \${relation}`,
  ];
};

const joinRequest = relationLine([
  '${name} would like to join ${title}',
  '${name} quiere entrar en ${title}',
  '${name} vorrebbe entrare in ${title}',
  '${name} gostaria de entrar em ${title}',
]);

/** Notification texts by class name. The app shows a trailing "Relation: …" on its own line. */
const notificationTexts = {
  'Admin\\NewSharingRequest': joinRequest,
  'Admin\\NewSharingAndUserRequest': relationLine([
    '${name} would like to join ${title} and be your contact',
    '${name} quiere entrar en ${title} y ser tu contacto',
    '${name} vorrebbe entrare in ${title} e diventare un tuo contatto',
    '${name} gostaria de entrar em ${title} e ser teu contacto',
  ]),
  'Admin\\FastCheckout\\FastCheckoutSharingRequest': joinRequest,
  'Admin\\FastCheckout\\FastCheckoutSharingRequestWithButtons': joinRequest,
  'Admin\\FakeSharingRequest': [
    'Please confirm that ${title} may be shared',
    'Confirma que ${title} se puede compartir',
    'Conferma che ${title} si può condividere',
    'Confirma que ${title} pode ser partilhado',
  ],
  'Admin\\PaymentReceived': [
    '${name} has paid the share of ${title}',
    '${name} ha pagado la cuota de ${title}',
    '${name} ha pagato la quota di ${title}',
    '${name} pagou a quota de ${title}',
  ],
  'Admin\\JoinerEmailSaved': [
    '${name} waits for an invitation by e-mail to ${title}',
    '${name} espera una invitación por correo a ${title}',
    '${name} aspetta un invito via email a ${title}',
    '${name} aguarda um convite por email para ${title}',
  ],
  'Admin\\JoinerLeft': [
    '${name} is leaving ${title}',
    '${name} deja ${title}',
    '${name} lascia ${title}',
    '${name} vai sair de ${title}',
  ],
  'Admin\\ShareRefunded': [
    'The share of ${name} in ${title} was refunded: they are no longer in the group',
    'Se ha reembolsado la cuota de ${name} en ${title}: ya no está en el grupo',
    'La quota di ${name} in ${title} è stata rimborsata: non fa più parte del gruppo',
    'A quota de ${name} em ${title} foi reembolsada: já não está no grupo',
  ],
  'Admin\\RefundUltimatum': [
    '${name} needs your help with ${title}',
    '${name} necesita tu ayuda con ${title}',
    '${name} ha bisogno del tuo aiuto con ${title}',
    '${name} precisa da tua ajuda com ${title}',
  ],
  'Joiner\\NewSharingInvite': [
    '${name} has invited you to ${title}',
    '${name} te ha invitado a ${title}',
    '${name} ti ha invitato in ${title}',
    '${name} convidou-te para ${title}',
  ],
  GroupRecommended: [
    '${name} recommends ${title} to you',
    '${name} te recomienda ${title}',
    '${name} ti consiglia ${title}',
    '${name} recomenda-te ${title}',
  ],
  'Joiner\\SharingRequestAccepted': [
    'You can join ${title}: pay your share to get in',
    'Puedes entrar en ${title}: paga tu cuota para entrar',
    'Puoi entrare in ${title}: paga la tua quota per accedere',
    'Podes entrar em ${title}: paga a tua quota para teres acesso',
  ],
  'Joiner\\SharingRequestDeclined': [
    '${name} has declined your request for ${title}',
    '${name} ha rechazado tu solicitud para ${title}',
    '${name} ha rifiutato la tua richiesta per ${title}',
    '${name} recusou o teu pedido para ${title}',
  ],
  'Joiner\\PaymentReminder': [
    'Your share of ${title} has expired: pay it to stay',
    'Tu cuota de ${title} ha caducado: págala para quedarte',
    'La tua quota di ${title} è scaduta: pagala per restare',
    'A tua quota de ${title} expirou: paga-a para ficares',
  ],
  'Joiner\\Removed': [
    '${name} has removed you from ${title}',
    '${name} te ha eliminado de ${title}',
    '${name} ti ha rimosso da ${title}',
    '${name} removeu-te de ${title}',
  ],
  'Joiner\\RemovedLater': [
    '${name} has removed you from ${title}. You can use it until ${until}',
    '${name} te ha eliminado de ${title}. Puedes usarlo hasta el ${until}',
    '${name} ti ha rimosso da ${title}. Puoi usarlo fino al ${until}',
    '${name} removeu-te de ${title}. Podes usá-lo até ${until}',
  ],
  'Joiner\\GroupSuspended': [
    '${title} is closing',
    '${title} va a cerrar',
    '${title} sta per chiudere',
    '${title} vai fechar',
  ],
  'Joiner\\GroupReactivated': [
    '${title} goes on',
    '${title} continúa',
    '${title} continua',
    '${title} continua',
  ],
  'Joiner\\RefundGranted': [
    'Your share of ${title} is on its way back to your card',
    'Tu cuota de ${title} vuelve a tu tarjeta',
    'La tua quota di ${title} sta tornando sulla tua carta',
    'A tua quota de ${title} vai voltar ao teu cartão',
  ],
  'Joiner\\RefundDeclined': [
    'Your share of ${title} can’t be refunded',
    'Tu cuota de ${title} no se puede reembolsar',
    'La tua quota di ${title} non può essere rimborsata',
    'A tua quota de ${title} não pode ser reembolsada',
  ],
  NewContactRequest: [
    '${name} would like to be your contact',
    '${name} quiere ser tu contacto',
    '${name} vorrebbe diventare un tuo contatto',
    '${name} gostaria de ser teu contacto',
  ],
  ContactRequestAccepted: [
    '${name} is your contact now',
    '${name} ya es tu contacto',
    '${name} ora è un tuo contatto',
    '${name} já é teu contacto',
  ],
  NewUserRelationUpdate: relationLine([
    '${name} would like to change what you are to each other',
    '${name} quiere cambiar su relación contigo',
    '${name} vorrebbe cambiare la vostra relazione',
    '${name} gostaria de mudar a vossa relação',
  ]),
} satisfies Record<string, Texts>;

export type NotificationType = keyof typeof notificationTexts;

const relations: Record<string, Texts> = {
  friend: ['friend', 'amigo', 'amico', 'amigo'],
  family: ['family', 'familia', 'famiglia', 'família'],
  roommate: ['same household', 'misma casa', 'stessa casa', 'mesma casa'],
  teammate: ['work team', 'equipo de trabajo', 'colleghi', 'equipa de trabalho'],
};

/** `en-GB` puts the day before the month, like the app. */
const dayIn = (lang: string | undefined, time: string | number) =>
  new Date(time).toLocaleDateString(lang === 'en' ? 'en-GB' : lang, { day: 'numeric', month: 'long' });

/** Adds the text of a notification, and translates its values. */
export function translateNotification({ type, data }: Notification, lang: string): Notification['data'] {
  const language = Math.max(0, LANGUAGES.indexOf(lang));
  const text =
    notificationTexts[type.replace('App\\Notifications\\', '') as NotificationType][language] ?? '';
  const relation = relations[String(data.relation)]?.[language];
  const until = data.until && dayIn(LANGUAGES[language], data.until);
  return { ...data, text, ...(relation && { relation }), ...(until && { until }) };
}
