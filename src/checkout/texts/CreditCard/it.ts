const texts = {
  buttonAdd: 'Salva la carta',
  buttonUpdate: 'Cambia carta',
  buttonDelete: 'Elimina',
  buttonCancelUpdate: 'Tieni quella di prima',
  description: 'Inserisci i dati della nuova carta. Quella di prima resta finché la nuova non è salvata.',
  tooltip: {
    empty: 'Non hai carte salvate',
    notDetachable: 'Con questa carta paghi un gruppo: puoi cambiarla, ma non eliminarla',
  },
};

export default texts;
