const texts = {
  info: 'Info sull’admin',
  activity: 'Attività dell’admin',
  admin: 'Admin: &&',
  badge: 'Admin',
  badgeBoyDescription: 'Ci sono già && persone che condividono && su Mivelo!',
  email: 'Email verificata',
  cellphone: 'Telefono verificato',
  document: 'Documento verificato',
  cellphoneMissing: 'Telefono non verificato',
  documentMissing: 'Documento non verificato',
  trust: 'Affidabilità:',
  trustTooltipTitle: 'Affidabilità',
  trustTooltipDescription:
    'Il livello di affidabilità dice quanto puoi fidarti dell’admin di questo gruppo.\n\nCresce quando una persona verifica i suoi dati e si comporta bene su Mivelo.',
  editRating: 'Modifica la tua valutazione',
  postCreated: {
    key: 'Gruppi attivi:',
    single: '&& gruppo',
    multiple: '&& gruppi',
  },
  postCreatedFirstPerson: {
    single: '&& gruppo',
    multiple: '&& gruppi',
  },
  lastSession: {
    key: 'Ultimo accesso:',
    online: 'Online',
    minutesAgo: 'Pochi minuti fa',
    today: 'Oggi',
    lastDays: 'Qualche giorno fa',
    last30Days: 'Qualche settimana fa',
    offline: 'Qualche mese fa',
  },
  chatResponseTime: {
    key: 'Risponde:',
    noValue: 'Non disponibile',
    minute: 'In meno di 1 minuto',
    '15minutes': 'Entro 15 minuti',
    '30minutes': 'Entro 30 minuti',
    hour: 'Entro 1 ora',
    '6Hours': 'Entro qualche ora',
    day: 'Entro 1 giorno',
    '7day': 'Entro qualche giorno',
    sleep: 'Dopo più di 7 giorni',
  },
};

export default texts;
