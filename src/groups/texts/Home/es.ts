const texts = {
  contactNetwork: 'Grupos de mis contactos',
  fullNetwork: 'Network',
};

export default texts;
