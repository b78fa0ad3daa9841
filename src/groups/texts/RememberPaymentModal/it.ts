const texts = {
  title: 'Pagamento sollecitato',
  description:
    'Abbiamo inviato un’email per ricordare il pagamento\n\nSe non arriva entro 48 ore, ti consigliamo di rimuovere questa persona con la X accanto al suo nome',
  button: 'Ho capito',
};

export default texts;
