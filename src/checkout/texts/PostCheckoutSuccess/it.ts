const texts = {
  FastCheckout: {
    Yes: {
      title: 'Richiesta inviata!',
      description: 'Non è stato addebitato niente. Ecco cosa succede adesso:',
      button: 'Torna al gruppo',
    },
    No: {
      title: 'Richiesta inviata!',
      description: 'Prepara la tua carta mentre l’admin decide',
      button: 'Aggiungi la carta',
    },
  },
  listOne: 'L’admin legge la tua richiesta e risponde',
  listTwo: 'Ti avvisiamo subito',
  listThree: 'Paghi la tua quota e sei in &&',
  checkoutFinished:
    'Con la carta salvata puoi pagare appena ti accettano, prima che finiscano i posti. Fino ad allora non viene addebitato niente.',
  tips: 'Buono a sapersi',
  tipOne: 'Un profilo completo viene accettato prima.',
  tipTwo: 'Puoi ritirare la tua richiesta in qualsiasi momento prima di pagare.',
};

export default texts;
