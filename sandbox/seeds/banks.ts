/**
 * Lists banks by country and derives their ids from name and country on request, so no ids are
 * stored and renaming a bank changes its id.
 */
const bankNames: Record<string, string[]> = {
  IT: [
    'Banca Aurora',
    'Banca del Golfo',
    'Banca del Sole',
    'Banca Lago Maggiore',
    'Banca Quercia',
    'Banca Tre Torri',
    'Banco dei Mercanti',
    'Banco della Laguna',
    'Cassa dei Colli',
    'Cassa di Pietraverde',
    'Credito Adriatico',
    'Credito Cooperativo della Valle del Fiume Grande e delle Terre Alte',
    'Fior di Conto',
    'Monte Azzurro',
  ],
  ES: ['Banco de la Sierra', 'Banco Olivar', 'Caja del Faro', 'Caja Levante', 'Crédito Meseta'],
  GB: ['Harbour Bank', 'Moorland Building Society', 'Penny Lane Bank'],
  PT: ['Banco da Ribeira', 'Banco Serra e Mar', 'Caixa do Sobreiro'],
};

/**
 * Each run of characters other than plain letters becomes a single underscore: 'Banca del Sole' in
 * IT yields BANCA_DEL_SOLE_IT. Names must stay distinct within a country.
 */
const idOf = (name: string, country: string) =>
  `${name
    .normalize('NFD')
    .replace(/[^a-z]+/gi, '_')
    .toUpperCase()}_${country}`;

/** Banks of a country that let other services read accounts. Empty for some countries. */
export const banksOf = (country: string) =>
  (bankNames[country] ?? []).map((name) => ({ id: idOf(name, country), name }));
