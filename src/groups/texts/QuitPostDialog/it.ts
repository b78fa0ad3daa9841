const texts = {
  title: 'Vuoi lasciare il gruppo?',
  description:
    'Potrai usare il servizio fino al &&, poi uscirai dal gruppo e non pagherai altre quote\n\nSe ti spetta un rimborso, chiedilo entro il && dalla sezione Rimborsi del tuo Wallet',
};

export default texts;
