const texts = {
  title: 'Grupo personalizado',
  description:
    'Os detalhes deste grupo são todos decididos pelo admin.\nSe vires algo estranho ou ilícito, avisa o suporte',
  button: 'Continuar',
};

export default texts;
