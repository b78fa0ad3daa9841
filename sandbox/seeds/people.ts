/*
 * Generates reproducible accounts for five markets from lists of names. `peopleSeeds` gives each
 * name an id, and `person` derives town, picture, phone, response time and dates from that id by
 * remainders, so the same list yields the same people on each run. Ids depend on position:
 * `referralStories.ts` and `introductions` refer to them as plain numbers, so inserting or
 * reordering names or markets moves those references to other people.
 */
import { type Account, establishedAccount } from './accounts.ts';
import { daysAgo } from './time.ts';

/** Names of additional users by market, and the towns in which they live. */
const peopleByMarket: Record<string, { lang: string; towns: string[]; women: string[]; men: string[] }> = {
  IT: {
    lang: 'it',
    towns: ['Milano', 'Torino', 'Bologna', 'Napoli', 'Bari', 'Padova'],
    women: [
      'Giulia Moretti',
      'Chiara Fontana',
      'Francesca De Santis',
      'Martina Caruso',
      'Elisa Ferrara',
      'Valentina Lombardi',
      'Alessia Gatti',
      'Maria Antonietta Castellani Buonocore',
    ],
    men: [
      'Luca Marchetti',
      'Matteo Barbieri',
      'Davide Sartori',
      'Andrea Pellegrini',
      'Simone Rizzi',
      'Federico Bianco',
      'Stefano Leone',
      'Tommaso Orlando',
    ],
  },
  ES: {
    lang: 'es',
    towns: ['Madrid', 'Valencia', 'Sevilla', 'Bilbao', 'Málaga'],
    women: ['Lucía Ortega', 'Carmen Navarro', 'Paula Iglesias', 'Marta Cabrera', 'Inés Vidal'],
    men: ['Álvaro Molina', 'Javier Serrano', 'Diego Pascual', 'Pablo Reyes', 'Iván Herrero'],
  },
  GB: {
    lang: 'en',
    towns: ['London', 'Leeds', 'Bristol', 'Glasgow'],
    women: ['Emily Parker', 'Sophie Turner-Hall', 'Hannah Walsh', 'Grace Okafor'],
    men: ['Jack Bennett', 'Oliver Hughes', 'Samir Patel', 'Callum Reid'],
  },
  PT: {
    lang: 'pt',
    towns: ['Lisboa', 'Porto', 'Braga', 'Coimbra'],
    women: ['Beatriz Almeida', 'Inês Carvalho', 'Mariana Lopes', 'Joana Figueiredo'],
    men: ['Tiago Ramos', 'Rui Nogueira', 'João Pinheiro', 'Miguel Antunes'],
  },
  US: {
    lang: 'en',
    towns: ['Austin', 'Portland', 'Chicago', 'Boston'],
    women: ['Ashley Romero', 'Kayla Jennings', 'Megan Whitaker', 'Denise Coleman'],
    men: ['Tyler Brooks', 'Marcus Greene', 'Ethan Kowalski', 'Luis Delgado'],
  },
};

/**
 * Keyed by the generated id: 210007 is the seventh Italian woman, and 210012 the fourth Italian
 * man (210001 + 8 women + 3). Everybody else gets an empty introduction.
 */
const introductions: Record<number, string> = {
  210007:
    'Ho imparato a fare la sfoglia da mia nonna, a Bologna, e da dieci anni la insegno. In cucina si chiacchiera, si sbaglia e si ride: alla fine si mangia sempre.',
  210012: 'Vedo un film al giorno e ne parlo per due.',
};

const responseTimes = [4, 12, 25, 50, 190, 900, 4300];

/**
 * NFD splits an accented letter into a base letter and a mark, and the pattern then drops the
 * mark, so "Inés" becomes "Ines". Hyphens go too, while spaces stay for the email to turn into
 * dots.
 */
const plainLetters = (text: string) => text.normalize('NFD').replace(/[^a-z ]/gi, '');

function person(id: number, marketCountry: string, fullName: string, face: 'f' | 'm'): Account {
  const { lang = 'en', towns = [] } = peopleByMarket[marketCountry] ?? {};
  const [name = '', ...rest] = fullName.split(' ');
  // The longest name has two first names and two surnames, to test the layout.
  const firstNames = rest.length > 2 ? `${name} ${rest.shift()}` : name;
  // At most 900 hours, or 37.5 days, whereas accounts are at least 60 days old, so a last session
  // never precedes the sign-up. For 210001 the remainder is 1, hence half an hour ago.
  const hoursAway = [0.02, 0.5, 5, 20, 70, 300, 900][id % 7] ?? 0;
  return establishedAccount({
    id,
    email: `${plainLetters(fullName).toLowerCase().replaceAll(' ', '.')}@people.test`,
    name: firstNames,
    surname: rest.join(' '),
    lang,
    country: marketCountry,
    marketCountry,
    city: towns[id % towns.length] ?? null,
    image: id % 8 === 5 ? null : `avatars/${face}${id}.svg`,
    introduction: introductions[id] ?? '',
    cellphone: id % 5 === 4 ? null : `+3933300${id}`,
    responseMinutes: id % 9 === 8 ? null : (responseTimes[id % responseTimes.length] ?? null),
    createdAt: daysAgo(60 + ((id * 53) % 700)),
    lastSession: daysAgo(hoursAway / 24),
  });
}

export function peopleSeeds(): Account[] {
  return Object.entries(peopleByMarket).flatMap(([market, { women, men }], marketIndex) => {
    // Leaves 1000 ids per market: Italy starts at 210001, Spain at 211001. Men follow the women,
    // so an additional woman shifts the ids of all men in her market.
    const firstId = 210_001 + marketIndex * 1000;
    return [
      ...women.map((name, index) => person(firstId + index, market, name, 'f')),
      ...men.map((name, index) => person(firstId + women.length + index, market, name, 'm')),
    ];
  });
}
