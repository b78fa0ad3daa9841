const texts = {
  contactNetwork: 'Gruppi dei miei contatti',
  fullNetwork: 'Network',
};

export default texts;
