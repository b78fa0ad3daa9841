import type en from './en';

export default {
  AccountTrust: {
    Tooltip: {
      missionsTitle: 'Missioni',
      missionsDescription: 'Quello che puoi fare tu. Ogni missione conta appena la completi.',
      achievementsTitle: 'Traguardi',
      achievementsDescription:
        'Arrivano da soli quando condividi con regolarità e gli altri si trovano bene con te.',
      malusTitle: 'Malus',
      malusDescription: 'Tolgono punti finché durano.',
    },
    trustLevelTitle: 'Livello di affidabilità',
    trustLevelDescription:
      'Il tuo livello di affidabilità mostra agli altri se possono condividere con te in tranquillità.\nSale quando completi le missioni e sblocchi i traguardi',
    progressProfile: 'Profilo completo: {{value}}',
    progressMissions: 'Missioni e traguardi: {{value}}',
    missionsTitle: 'Missioni',
    missionsDescription: 'Completale per aumentare il tuo livello di affidabilità',
    achievementsTitle: 'Traguardi',
    achievementsDescription: 'Raggiungili per aumentare il tuo livello di affidabilità',
    malusTitle: 'Malus',
    malusDescription: 'Attenzione: abbassano il tuo livello di affidabilità',
    missionDone: 'Fatto',
    malusApplies: 'Si applica ora',
    showMore: 'Mostra altro',
    showLess: 'Mostra meno',
  },
  ConnectAccount: {
    requests: 'Le persone che conosci lì e che usano Mivelo riceveranno una tua richiesta di contatto',
  },
  FacebookModal: {
    title: 'Collega il tuo Facebook',
    description: 'Premi “Conferma” per collegarlo o “Indietro” per lasciare tutto com’è',
  },
  GoogleModal: {
    title: 'Collega il tuo account Google',
    description: 'Premi “Conferma” per collegarlo o “Indietro” per lasciare tutto com’è',
  },
  MissionCompleteModal: {
    title: '&&',
    description: 'Complimenti, hai completato questa missione!',
    button: 'Chiudi',
  },
  VerifyEmailModal: {
    main: {
      title: 'Dai un’occhiata alla tua email',
      description:
        'Apri il link nell’email che ti abbiamo inviato.\nConfermando il tuo indirizzo ci permetti di inviarti notifiche e informazioni sulla piattaforma e sui tuoi gruppi',
    },
    email: { old: { title: 'Indirizzo email attuale' } },
    buttonResend: 'Invia di nuovo',
  },
} satisfies typeof en;
