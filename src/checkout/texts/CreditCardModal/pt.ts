const texts = {
  title: {
    save: 'Adiciona o teu cartão',
    autopromo: 'Mantém o teu lugar',
  },
  description: {
    save: 'Participas num grupo, mas não tens cartão guardado para pagar a próxima quota.',
    autopromo: '&& ofereceu-te um período em &&.\n\nPara ficares no grupo depois de &&, adiciona um cartão.',
  },
  button: 'Guardar cartão',
};

export default texts;
