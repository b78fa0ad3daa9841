import type en from './en';

export default {
  PostFaqs: {
    title: 'Domande frequenti',
    description: 'Gruppi',
    cardPayment: {
      title: 'Pago appena salvo la carta?',
      description:
        'No. Teniamo solo pronta la tua carta. La prima quota la paghi tu, quando l’admin ti ha accettato. Le successive si pagano in automatico con la tua carta finché non lasci il gruppo.',
    },
    adminTrust: {
      title: 'Come faccio a sapere se posso fidarmi dell’admin?',
      description:
        'Guarda il suo profilo: mostra quanto è affidabile, cosa ne pensano gli altri partecipanti e se i suoi dati sono verificati. Quando sei nel gruppo puoi anche fargli domande in chat.',
    },
    multipleRequests: {
      title: 'Se chiedo di entrare in più gruppi, li pago tutti?',
      description:
        'No. Una richiesta non costa nulla. Paghi solo nei gruppi che ti hanno accettato e in cui vuoi davvero entrare. Puoi ritirare le altre richieste dalla pagina di ogni gruppo.',
    },
    accepted: {
      title: 'Cosa succede quando l’admin mi accetta?',
      description:
        'Puoi pagare la tua quota dalla pagina del gruppo, finché c’è un posto libero. A quel punto fai parte del gruppo: trovi le credenziali o l’invito su Vaultlet o nella chat. Se non ci sono ancora, scrivi all’admin in chat.',
    },
    loseMoney: {
      title: 'Posso perdere i miei soldi?',
      description:
        'Il tuo pagamento è protetto. Lo custodiamo per 25 giorni prima di darlo all’admin. Se il servizio non funziona e l’admin non può aiutarti, chiedi un rimborso entro quel termine.',
    },
    paypal: {
      title: 'Perché non posso pagare con PayPal?',
      description:
        'Ogni pagamento deve restare al sicuro finché non hai avuto accesso al servizio, e le quote possono rinnovarsi da sole. Possiamo farlo solo con le carte.',
    },
    adminScam: {
      title: 'Cosa mi protegge dalle truffe?',
      description:
        'L’admin riceve i soldi solo dopo 25 giorni e deve dimostrare chi è prima di prelevarli. Paga sempre su Mivelo: nessuno può chiederti di pagare altrove, e non potremmo rimborsarti. Se succede, segnalacelo.',
    },
  },
} satisfies typeof en;
