const texts = {
  title: 'Cambia il nome del gruppo',
  description:
    'I gruppi famiglia ora possono avere un titolo proprio, così i partecipanti vedono quale servizio si condivide.',
  placeholder: 'Titolo del gruppo',
  save: 'Salva',
  skip: 'Non ora',
};

export default texts;
