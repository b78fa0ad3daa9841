const texts = {
  title: 'Pedir um reembolso',
  description: 'Conta-nos o que correu mal. O admin do grupo também lê.',
  message: 'Motivo',
  messagePlaceholder: 'Porque queres a tua quota de volta?',
  max: 'Caracteres disponíveis: %%',
  button: 'Enviar',
};

export default texts;
