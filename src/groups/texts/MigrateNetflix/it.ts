const texts = {
  title: 'Rinnova Netflix',
  Details: {
    description:
      'Rinnoviamo i gruppi Netflix! Ci sono stati cambiamenti importanti: passa il tuo gruppo a uno dei nuovi piani, così tutto funziona al meglio.',
    list: {
      title: 'Bastano 3 passi',
      description_1: 'Premi “Continua”',
      description_2: 'Scegli il piano più adatto a te',
      description_3: 'Scegli i partecipanti che vuoi tenere nel gruppo',
    },
  },
  SelectPlan: {
    title: 'Scegli un piano',
    description: 'Scegli il piano più adatto a te',
    maxUser: 'Posti per i partecipanti: {{totalSlots}}',
    month: 'mese',
    duration: { MONTHLY: 'Abbonamento mensile', ANNUAL: 'Abbonamento annuale' },
  },
  Joiners: {
    description: 'Scegli i partecipanti',
    chosen: 'Posti occupati: {{members}}/{{totalSlots}}. Chi non scegli perde il posto nel gruppo.',
    button: 'Cambia piano',
  },
  LeaveOut: {
    title: 'Lasciare fuori qualcuno?',
    description: 'Chi non passa al nuovo piano perde il posto nel gruppo:\n&&',
  },
  Success: {
    title: 'Il tuo gruppo ha un nuovo piano!',
    description:
      'Lo trovi tra i gruppi creati con i partecipanti che hai scelto, il nuovo prezzo e la stessa data di rinnovo.',
    button: 'Vai al gruppo',
  },
};

export default texts;
