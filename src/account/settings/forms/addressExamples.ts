type Example = readonly [address: string, postalCode: string, city: string];

/** Placeholders for the address fields, by country. */
export const addressExamples: Readonly<Record<string, Example>> = {
  AT: ['Dreimühlenweg 32', '6824', 'Schlins'],
  BE: ['Eikstraat 142', '4960', 'Bellevaux-ligneuville'],
  BG: ['3938 Ayla Rest', '6724', 'Емин Чауш махала'],
  DE: ['Bleibtreustraße 27', '77709', 'Oberwolfach'],
  ES: ['Calle Carlomagno 32C', '28000', 'Madrid'],
  FI: ['Pernajantie 5', '08200', 'Lohja'],
  FR: ['33 avenue de Provence', '26000', 'Valence'],
  GB: ['3 Abbey Road', 'NW8 9AY', 'London'],
  GR: ['2026 Wiegand Ville', '11523', 'Florina'],
  IE: ['10 The Gallops', 'A65 F4E2', 'Kilbeggan'],
  IT: ['Via Carlo Magno 32C', '00180', 'Rome'],
  NL: ['Waterstraat 129', '6573 AC', 'Beek-ubbergen'],
  PL: ['ul. Robotnicza 69', '43-245', 'Studzionka'],
  PT: ['R Germana Tânger 94', '2725-491', 'Lisboa'],
  RO: ['Soseaua Bucuresti-Urziceni km 11, Afumati', '500326', 'Ilfov'],
  SI: ['Parmova 42', '6273', 'Marezige'],
  SK: ['Centrum 19/24', '01701', 'Považská Bystrica'],
  US: ['Sunset Boulevard', '06101', 'Washington'],
};
