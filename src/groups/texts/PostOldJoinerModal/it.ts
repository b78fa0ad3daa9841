const texts = {
  title: 'Che bello rivederti!',
  description: {
    body: 'Hai già partecipato a questo gruppo.\n\n&&',
    footer: 'Per tornare, invia una nuova richiesta all’admin. Paghi solo quando la accetta.',
  },
  button: 'Entra di nuovo',
};

export default texts;
