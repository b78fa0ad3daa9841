const texts = {
  title: 'Encontra mais participantes',
  description: 'Partilha o link no Facebook ou no WhatsApp: assim o grupo enche muito mais depressa',
  quote:
    'Estou a partilhar && na Mivelo!\n\nEntra no meu grupo e usa && por apenas && por mês.\nLugares livres: &&. Não esperes mais!',
  slots: 'Lugares livres: &&/&&',
  button: { later: 'Mais tarde' },
};

export default texts;
