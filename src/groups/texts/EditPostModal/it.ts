const texts = {
  title: 'Impostazioni del gruppo',
  cover: 'Cambia la copertina',
  availabilityTitle: 'Numero massimo di partecipanti',
  availabilityPlaceholder: 'Scegli un numero',
  visibilityTitle: 'Visibilità del gruppo',
  visibilityPublicTitle: 'Pubblico',
  visibilityPrivateTitle: 'Privato',
  buttonConfirm: 'Conferma',
  buttonDelete: 'Chiudi il gruppo',
  migrate: 'Cambia piano',
};

export default texts;
