const texts = {
  title: 'Sei in buone mani',
  management: {
    start: 'Pagamenti sicuri: $$',
    end: {
      true: 'paghi su Mivelo, e i dati della tua carta restano al fornitore dei pagamenti',
      false: 'non paghi niente finché l’admin non ti accetta',
    },
  },
  assurance: {
    start: 'Garanzia: $$',
    end: 'se il servizio non funziona, puoi chiedere un rimborso',
  },
  effort: {
    start: 'Nessun vincolo: $$',
    end: 'lasci il gruppo quando vuoi',
  },
};

export default texts;
