/*
 * Builds a catalogue of thirty services through `newService`, each from an id, a lower-case code,
 * a name, categories and a description in four languages, plus an optional object for settings of
 * its own. Ids run from 1 to 30 without gaps, in the order of the list. The first sixteen services
 * and Apple One have their own descriptions, and the others share one by subject. From 16 onwards,
 * `showServiceCard` is false. The code matters outside the list too: `settings.ts` names "spotify"
 * among the disabled image uploads.
 */
import { newService, type Service, type ServiceTexts } from './catalogue.ts';

/**
 * The position decides the language: English, Italian, Spanish, Portuguese. All descriptions here
 * keep this order, including those written inside the list, so a swapped pair would show users the
 * wrong language without a type error. Gaia and MUBI use this one. The typographic apostrophe in
 * “doesn’t” needs no escape, whereas a straight one would end the string.
 */
const films: ServiceTexts = [
  'Films and documentaries that one doesn’t find elsewhere.',
  'Film e documentari che non si trovano altrove.',
  'Películas y documentales que no hay en otro sitio.',
  'Filmes e documentários que não há noutro lado.',
];
/**
 * Shared by ESPN+ and Movistar Plus. It promises two screens, so a sports service with another
 * limit needs its own description, as do the streaming services above that state a different
 * number of devices.
 */
const matches: ServiceTexts = [
  'Matches live and on demand, two screens at once.',
  'Partite in diretta e on demand, due schermi contemporaneamente.',
  'Partidos en directo y a la carta, dos pantallas a la vez.',
  'Jogos em direto e a pedido, dois ecrãs ao mesmo tempo.',
];
/**
 * Shared by Xbox Live and Steam. Nintendo Switch Online is in the same category but has its own
 * description, since sharing follows the argument passed to `newService` and not the category.
 */
const games: ServiceTexts = [
  'Games to play with friends, and new ones each month.',
  'Giochi da fare con gli amici, e altri nuovi ogni mese.',
  'Juegos para disfrutar con amigos, y otros nuevos cada mes.',
  'Jogos para partilhar com amigos, e outros novos todos os meses.',
];
/**
 * Shared by Storytel and Scribd, and worded for both books and audiobooks. Audible, also under
 * "reading", has a description of its own that mentions podcasts.
 */
const books: ServiceTexts = [
  'Books and audiobooks without end.',
  'Libri e audiolibri senza fine.',
  'Libros y audiolibros sin fin.',
  'Livros e audiolivros sem fim.',
];
/**
 * Shared by Surfshark and PureVPN. It says “all devices” without a number; NordVPN states six and
 * therefore can't use it.
 */
const privacy: ServiceTexts = [
  'A private connection on all devices.',
  'Una connessione privata su tutti i dispositivi.',
  'Una conexión privada en todos los dispositivos.',
  'Uma ligação privada em todos os dispositivos.',
];
/**
 * Shared by three services of different categories: Setapp, Jungle Scout and 1Password. The
 * wording has to suit all of them, so anything specific to one, such as the cloud space of Office
 * 365, belongs in a description inside the list.
 */
const programs: ServiceTexts = [
  'Programs for work, an account for everybody in the group.',
  'Programmi per il lavoro, un account per ogni persona del gruppo.',
  'Programas para el trabajo, una cuenta para cada persona del grupo.',
  'Programas para o trabalho, uma conta para cada pessoa do grupo.',
];

/**
 * Passed as it stands to the services that differ in nothing else. Apple One also needs
 * `secretTypes`, so it spreads this object into a new one; adding the property here instead would
 * give it to all the others. Google Play Music writes the flag out together with `canCreate` and
 * `canJoin`.
 */
const notOnFirstScreen = { showServiceCard: false };

/**
 * To add a service, append it with the next id, 31, rather than inserting it and renumbering the
 * rest. The last argument can be left out: Disney+ does so, while Spotify sets `secretTypes` to
 * "ADDRESS" and adds a link. A service can have several categories and several secret types:
 * Audible accepts both "USERNAME_AND_PASSWORD" and "ADDRESS". Each call creates the services anew.
 */
export const serviceSeeds = (): Service[] => [
  newService(
    1,
    'custom',
    'Custom',
    ['other'],
    [
      'Share any other subscription that allows it.',
      'Condividi qualsiasi altro abbonamento che lo permetta.',
      'Comparte cualquier otra suscripción que lo permita.',
      'Partilhe qualquer outra subscrição que o permita.',
    ],
  ),
  newService(
    2,
    'netflix',
    'Netflix',
    ['streaming'],
    [
      'Films and series on several screens at once.',
      'Film e serie su più schermi contemporaneamente.',
      'Películas y series en varias pantallas a la vez.',
      'Filmes e séries em vários ecrãs ao mesmo tempo.',
    ],
    { linkToService: 'www.netflix.com' },
  ),
  newService(
    3,
    'spotify',
    'Spotify',
    ['music'],
    [
      'Music without advertising, an account for everybody in the household.',
      'Musica senza pubblicità, un account per ogni persona della casa.',
      'Música sin anuncios, una cuenta para cada persona del hogar.',
      'Música sem anúncios, uma conta para cada pessoa da casa.',
    ],
    { secretTypes: ['ADDRESS'], linkToService: 'www.spotify.com' },
  ),
  newService(
    4,
    'disney_plus',
    'Disney+',
    ['streaming'],
    [
      'Films, series and cartoons, with a profile for each member.',
      'Film, serie e cartoni animati, con un profilo per ogni partecipante.',
      'Películas, series y dibujos animados, con un perfil por participante.',
      'Filmes, séries e desenhos animados, com um perfil por participante.',
    ],
  ),
  newService(
    5,
    'prime_video',
    'Prime Video',
    ['streaming'],
    [
      'Films and series, three devices at the same time.',
      'Film e serie, tre dispositivi contemporaneamente.',
      'Películas y series, tres dispositivos al mismo tiempo.',
      'Filmes e séries, três dispositivos ao mesmo tempo.',
    ],
  ),
  newService(
    6,
    'youtube_premium',
    'YouTube Premium',
    ['streaming', 'music'],
    [
      'Videos and music without advertising, also in the background.',
      'Video e musica senza pubblicità, anche in background.',
      'Vídeos y música sin anuncios, también en segundo plano.',
      'Vídeos e música sem anúncios, também em segundo plano.',
    ],
    { secretTypes: ['ADDRESS'] },
  ),
  newService(
    7,
    'apple_music',
    'Apple Music',
    ['music'],
    [
      'Millions of songs, with a library of one’s own.',
      'Milioni di brani, ognuno con la propria libreria.',
      'Millones de canciones, cada uno con su biblioteca.',
      'Milhões de músicas, cada um com a sua biblioteca.',
    ],
    { secretTypes: ['ADDRESS'] },
  ),
  newService(
    8,
    'nintendo_switch_online',
    'Nintendo Switch Online',
    ['gaming'],
    [
      'Play online, and a library of classic games.',
      'Gioca online, con una raccolta di giochi classici.',
      'Juega en línea, con una colección de juegos clásicos.',
      'Jogue online, com uma coleção de jogos clássicos.',
    ],
    { secretTypes: ['ADDRESS'] },
  ),
  newService(
    9,
    'office_365',
    'Office 365',
    ['productivity', 'software'],
    [
      'The office programs and 1 TB of cloud space for each member.',
      'I programmi per l’ufficio e 1 TB di spazio cloud a testa.',
      'Los programas de oficina y 1 TB en la nube para cada uno.',
      'Os programas de escritório e 1 TB na nuvem para cada um.',
    ],
    { secretTypes: ['ADDRESS'] },
  ),
  newService(
    10,
    'audible',
    'Audible',
    ['reading'],
    [
      'Audiobooks and podcasts to listen to anywhere.',
      'Audiolibri e podcast da ascoltare ovunque.',
      'Audiolibros y pódcast para escuchar en cualquier lugar.',
      'Audiolivros e podcasts para ouvir em qualquer lugar.',
    ],
    { secretTypes: ['USERNAME_AND_PASSWORD', 'ADDRESS'] },
  ),
  newService(
    11,
    'nord_vpn',
    'NordVPN',
    ['privacy'],
    [
      'A private connection on six devices.',
      'Una connessione privata su sei dispositivi.',
      'Una conexión privada en seis dispositivos.',
      'Uma ligação privada em seis dispositivos.',
    ],
  ),
  newService(
    12,
    'kaspersky',
    'Kaspersky',
    ['security'],
    [
      'Protects computers and phones of the whole group.',
      'Protegge computer e telefoni di tutto il gruppo.',
      'Protege los ordenadores y teléfonos de todo el grupo.',
      'Protege os computadores e telemóveis de todo o grupo.',
    ],
  ),
  newService(
    13,
    'dropbox',
    'Dropbox',
    ['storage'],
    [
      '2 TB in the cloud, a private folder for each member.',
      '2 TB nel cloud, una cartella privata per ogni partecipante.',
      '2 TB en la nube, una carpeta privada para cada participante.',
      '2 TB na nuvem, uma pasta privada para cada participante.',
    ],
  ),
  newService(
    14,
    'curiosity_stream',
    'CuriosityStream',
    ['documentary', 'education'],
    [
      'Thousands of documentaries.',
      'Migliaia di documentari.',
      'Miles de documentales.',
      'Milhares de documentários.',
    ],
  ),
  newService(
    15,
    'now_tv',
    'NOW',
    ['sport', 'streaming'],
    [
      'Live sport and series, two screens at once.',
      'Sport in diretta e serie, due schermi contemporaneamente.',
      'Deporte en directo y series, dos pantallas a la vez.',
      'Desporto em direto e séries, dois ecrãs ao mesmo tempo.',
    ],
  ),
  // The provider has ended sharing: existing groups run out, and no new ones are created.
  newService(
    16,
    'google_play_music',
    'Google Play Music',
    ['music'],
    ['No longer sold.', 'Non più in vendita.', 'Ya no se vende.', 'Já não está à venda.'],
    { canCreate: false, canJoin: false, showServiceCard: false },
  ),
  newService(17, 'xbox_live', 'Xbox Live', ['gaming'], games, notOnFirstScreen),
  newService(18, 'steam', 'Steam', ['gaming'], games, notOnFirstScreen),
  newService(19, 'setapp', 'Setapp', ['productivity', 'software'], programs, notOnFirstScreen),
  newService(20, 'jungle_scout', 'Jungle Scout', ['productivity', 'education'], programs, notOnFirstScreen),
  newService(21, 'storytel', 'Storytel', ['reading'], books, notOnFirstScreen),
  newService(22, 'scribd', 'Scribd', ['reading', 'education'], books, notOnFirstScreen),
  newService(23, 'surfshark', 'Surfshark', ['privacy', 'security'], privacy, notOnFirstScreen),
  newService(24, 'pure_vpn', 'PureVPN', ['privacy'], privacy, notOnFirstScreen),
  newService(25, 'one_password', '1Password', ['security', 'software'], programs, notOnFirstScreen),
  newService(
    26,
    'apple_one',
    'Apple One',
    ['storage', 'music'],
    [
      'Music, series, games and 200 GB in the cloud.',
      'Musica, serie, giochi e 200 GB nel cloud.',
      'Música, series, juegos y 200 GB en la nube.',
      'Música, séries, jogos e 200 GB na nuvem.',
    ],
    { ...notOnFirstScreen, secretTypes: ['ADDRESS'] },
  ),
  newService(27, 'gaia', 'Gaia', ['documentary', 'education'], films, notOnFirstScreen),
  newService(28, 'mubi', 'MUBI', ['documentary', 'streaming'], films, notOnFirstScreen),
  newService(29, 'espn', 'ESPN+', ['sport'], matches, notOnFirstScreen),
  newService(30, 'movistar', 'Movistar Plus', ['sport', 'streaming'], matches, notOnFirstScreen),
];
