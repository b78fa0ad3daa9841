/** With whom a plan may be shared: who lives together, one family, or whoever the licence covers. */
type Scope = 'household' | 'family' | 'licence';
/** How people get in: one account with a profile for each, an invitation to an account of one's own, or installing it. */
type Mode = 'profiles' | 'invitation' | 'installation';

interface SharingRules {
  scope: Scope;
  /** Left out where none is to be told. */
  mode?: Mode;
}

const rulesOf = (scope: Scope, mode: Mode, ...services: string[]): [string, SharingRules][] =>
  services.map((service) => [service, { scope, mode }]);

const rules = new Map<string, SharingRules>([
  ...rulesOf('household', 'profiles', 'netflix', 'disneyplus', 'hulu', 'hululive', 'hbo', 'espn', 'nowtv'),
  ...rulesOf('household', 'profiles', 'britbox', 'crunchyroll', 'peacock', 'primevideo', 'scribd', 'sling'),
  ...rulesOf('household', 'invitation', 'spotify', 'youtubemusic', 'youtubepremium'),
  ...rulesOf('family', 'invitation', 'amazonmusic', 'applemusic', 'googleplaymusic', 'tidal', 'office365'),
  ...rulesOf('family', 'invitation', 'nintendoswitchonline', 'xboxlive'),
  ...rulesOf('licence', 'installation', 'nordvpn', 'surfshark'),
  ['kaspersky', { scope: 'licence' }],
]);

/** The rules of a service by its tag; a plan's tag ends in its period. Nothing for what has no rules of ours. */
export const sharingRulesOf = (tag: string | undefined): SharingRules | undefined =>
  rules.get((tag ?? '').replace(/_(monthly|annual)(_.*)?$/, '').replaceAll('_', ''));
