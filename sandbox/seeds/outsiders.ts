/**
 * Generates numbered contacts by cycling through the twelve first names and changing surname after
 * each round.
 */
const names = [
  'Ada',
  'Beppe',
  'Cinzia',
  'Dario',
  'Emma',
  'Fausto',
  'Gaia',
  'Ivan',
  'Lia',
  'Nino',
  'Olga',
  'Pia',
];
/**
 * Index 12 gives Ada Basile; names repeat after 96 contacts.
 */
const surnames = ['Amato', 'Basile', 'Conti', 'D’Angelo', 'Esposito', 'Ferri', 'Grassi', 'Longo'];

/** Contacts without a Mivelo account. */
export const outsiders = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    name: `${names[index % names.length]} ${surnames[Math.floor(index / names.length) % surnames.length]}`,
    email: `outsider${index + 1}@post.test`,
  }));
