const texts = {
  title: 'Accesso alla chat',
  description:
    'Puoi scrivere nella chat del gruppo appena la tua richiesta viene accettata.\nPremi “ENTRA NEL GRUPPO” per inviarla.',
  button: 'Ho capito',
};

export default texts;
