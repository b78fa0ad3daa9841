/** What can be shared: a service that people know, with the plans that its provider sells. */
export interface Service {
  id: number;
  tag: string;
  name: string;
  categories: string[];
  /** Whether people may create groups for it, and ask to join them. */
  canCreate: boolean;
  canJoin: boolean;
  /** Stands in the row of services on the first screen. */
  showServiceCard: boolean;
  /** Where one logs in, when members need no link from the owner. */
  linkToService: string | null;
  /** Kinds of credentials that its groups may keep. */
  secretTypes: SecretType[];
  /** By language. */
  descriptions: Record<string, string>;
}

export type SecretType = 'USERNAME_AND_PASSWORD' | 'ADDRESS';

export interface Plan {
  id: number;
  tag: string;
  serviceTag: string;
  name: string;
  duration: 'MONTHLY' | 'ANNUAL';
  relation: Relation;
  /** Slots for members, at most. */
  totalSlots: number;
  /** What a slot costs, in cents of the market's currency; null lets the owner choose, up to the limit. */
  price: number | null;
  priceLimit: number;
  visibilityUpdatable: boolean;
  freeTitle: boolean;
  freeDescription: boolean;
}

/** What ties the members of a group to its owner. */
export type Relation = 'ROOMMATE' | 'FAMILY' | 'FRIEND' | 'TEAMMATE';

/** The plan of groups that share something of no listed service. The app knows it by this number. */
export const CUSTOM_PLAN = 1;

const login: SecretType[] = ['USERNAME_AND_PASSWORD'];

type Texts = [en: string, it: string, es: string, pt: string];

function service(
  id: number,
  tag: string,
  name: string,
  categories: string[],
  [en, it, es, pt]: Texts,
  given: Partial<Service> = {},
): Service {
  return {
    id,
    tag,
    name,
    categories,
    canCreate: true,
    canJoin: true,
    showServiceCard: true,
    linkToService: null,
    secretTypes: login,
    descriptions: { en, it, es, pt },
    ...given,
  };
}

const plan = (
  id: number,
  serviceTag: string,
  name: string,
  totalSlots: number,
  price: number | null,
  given: Partial<Plan> = {},
): Plan => ({
  id,
  tag: name.toLowerCase().replaceAll(/\W+/g, '_'),
  serviceTag,
  name,
  duration: 'MONTHLY',
  relation: 'FAMILY',
  totalSlots,
  price,
  priceLimit: price ?? 2500,
  visibilityUpdatable: true,
  freeTitle: false,
  freeDescription: true,
  ...given,
});

export const catalogueSeeds = () => ({
  services: [
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    service(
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
    // Its provider has ended sharing: groups run out, and none are added.
    service(
      16,
      'google_play_music',
      'Google Play Music',
      ['music'],
      ['No longer sold.', 'Non più in vendita.', 'Ya no se vende.', 'Já não está à venda.'],
      { canCreate: false, canJoin: false, showServiceCard: false },
    ),
  ] as Service[],

  plans: [
    plan(CUSTOM_PLAN, 'custom', 'Custom', 10, null, {
      relation: 'FRIEND',
      freeTitle: true,
      priceLimit: 5000,
    }),
    plan(21, 'netflix', 'Netflix Standard', 1, 699),
    plan(22, 'netflix', 'Netflix Premium', 3, 499),
    plan(31, 'spotify', 'Spotify Duo', 1, 749, { relation: 'ROOMMATE', visibilityUpdatable: false }),
    plan(32, 'spotify', 'Spotify Family', 5, 299, { relation: 'ROOMMATE', freeTitle: true }),
    plan(41, 'disney_plus', 'Disney+ Premium', 3, 349),
    plan(42, 'disney_plus', 'Disney+ Annual', 3, 2999, { duration: 'ANNUAL' }),
    plan(51, 'prime_video', 'Prime Video', 2, 199),
    plan(61, 'youtube_premium', 'YouTube Premium Family', 5, 399, { relation: 'ROOMMATE' }),
    plan(71, 'apple_music', 'Apple Music Family', 5, 299),
    plan(81, 'nintendo_switch_online', 'Nintendo Switch Online Family', 7, 499, { duration: 'ANNUAL' }),
    plan(91, 'office_365', 'Office 365 Family', 5, 1699, { duration: 'ANNUAL' }),
    plan(101, 'audible', 'Audible', 1, 499, { relation: 'FRIEND' }),
    plan(111, 'nord_vpn', 'NordVPN Complete', 5, 199, { relation: 'FRIEND' }),
    plan(121, 'kaspersky', 'Kaspersky Plus', 4, 899, { duration: 'ANNUAL', relation: 'FRIEND' }),
    plan(131, 'dropbox', 'Dropbox Family', 5, 349),
    plan(141, 'curiosity_stream', 'CuriosityStream', 3, null, { relation: 'FRIEND', priceLimit: 1500 }),
    plan(151, 'now_tv', 'NOW Sport', 1, 899, { relation: 'FRIEND' }),
    plan(161, 'google_play_music', 'Google Play Music Family', 5, 299),
  ] as Plan[],
});
