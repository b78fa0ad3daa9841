const texts = {
  title: 'Il tuo gruppo è online!',
  description: 'Ora sei admin di un gruppo e puoi condividere il tuo account && con altre persone',
  listOne: 'Le persone trovano il tuo gruppo e chiedono di entrare',
  listTwo: 'Ricevi un avviso e scegli chi accettare',
  listThree: 'Pagano, e i soldi arrivano nel tuo Wallet',
  button: 'Vai al gruppo',
};

export default texts;
