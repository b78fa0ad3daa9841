const texts = {
  title: 'Acceso al chat',
  description:
    'Podrás escribir en el chat del grupo en cuanto acepten tu solicitud.\nPulsa “UNIRME AL GRUPO” para enviarla.',
  button: 'Entendido',
};

export default texts;
