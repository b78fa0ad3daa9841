const texts = {
  contactNetwork: 'Grupos dos meus contactos',
  fullNetwork: 'Rede',
};

export default texts;
