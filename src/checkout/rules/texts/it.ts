import type en from './en';

export default {
  Rules: {
    title: 'Regole di condivisione',
    scope: 'Con chi puoi condividere',
    mode: 'Come si condivide',
    scopes: {
      household:
        'Il piano è per persone che vivono insieme. Ogni partecipante lo usa solo per sé e non lo passa ad altri.',
      family:
        'Il piano è per i membri di un gruppo famiglia, come lo definisce il fornitore. Ognuno ha il proprio posto.',
      licence:
        'La licenza copre un certo numero di dispositivi. L’admin la condivide con persone di fiducia, e ognuna usa solo i dispositivi concordati.',
    },
    modes: {
      profiles:
        'L’admin salva le credenziali su Vaultlet, e ognuno usa il proprio profilo. Non cambiare la password e non toccare i profili degli altri.',
      invitation:
        'L’admin ti invita nel piano, ed entri con il tuo account. Nessuna password viene condivisa.',
      installation: 'L’admin ti dà accesso tramite Vaultlet, e installi l’app sui tuoi dispositivi.',
    },
  },
} satisfies typeof en;
