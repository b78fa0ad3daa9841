const texts = {
  empty: 'No has enviado ninguna solicitud',
};

export default texts;
