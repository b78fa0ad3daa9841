import type en from './en';

export default {
  AccountWallet: {
    available: 'Credito attuale',
    withdrawable: 'Pronto da trasferire',
    old: 'Questi importi potrebbero essere cambiati: non siamo riusciti a ricontrollarli.',
    buttonWithdraw: 'PRELEVA',
    how: 'Come funziona?',
    paymentsHistory: 'Storico dei pagamenti',
    creditCard: 'Carta di credito %%',
  },
  SavedMoneyBanner: {
    title: 'Condividere fa bene: hai risparmiato %%!',
  },
  FrozenFundsPopup: {
    title: 'CREDITO BLOCCATO',
    description:
      'Abbiamo disattivato il tuo Wallet e bloccato il tuo credito. Scrivi al supporto per saperne di più.',
    button: 'HO CAPITO',
  },
  HowWalletModal: {
    title: 'Come funziona?',
    paymentsTitle: 'Pagamenti',
    paymentsDescription:
      'Questo è il tuo Wallet.\nÈ collegato al tuo account Mivelo: qui vedi i tuoi pagamenti e rimborsi.',
    transferTitle: 'Prelievi',
    transferDescription:
      'Puoi trasferire i tuoi incassi dal Wallet alla tua banca 25 giorni dopo averli ricevuti.\nQuesto periodo protegge tutti dalle truffe.',
    manageTitle: 'I tuoi pagamenti sotto controllo',
    manageDescription:
      'Nel Wallet vedi tutto quello che entra ed esce, e gestisci i pagamenti fatti e ricevuti.',
    button: 'Ho capito',
  },
  Latam: {
    MinAmountModal: {
      title: 'Manca ancora un po’',
      description:
        'Per il trasferimento servono 25 € pronti da prelevare.\n\nI trasferimenti internazionali costano molto, quindi non possiamo inviare di meno.\n\nTi chiederemo anche un documento d’identità.',
      button: 'Ho capito',
    },
    ProcessingRequestModal: {
      title: 'Stiamo lavorando alla tua richiesta',
      description: 'Ti abbiamo mandato le istruzioni via email. Controlla la tua casella.',
      button: 'Ho capito',
    },
  },
  NoMoneyModal: {
    title: 'Non c’è nulla da prelevare',
    description: 'Puoi prelevare solo quello che è pronto da trasferire.',
    button: 'Ho capito',
  },
  Withdraw: {
    tooltip: 'Costi di servizio dei prelievi fino a &&',
    tooltipNoFee: 'Costi di servizio dei prelievi',
  },
} satisfies typeof en;
