/** Who can share a plan: one household, one family, or anyone covered by the licence. */
type Scope = 'household' | 'family' | 'licence';
/**
 * How members get access: a profile in a shared account, an invitation for their own account, or an
 * installation.
 */
type Mode = 'profiles' | 'invitation' | 'installation';

interface SharingRules {
  scope: Scope;
  /** Undefined if the app gives no instructions. */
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

/** Returns the rules for the tag of a service or plan. Ignores the period at the end of a plan's tag. */
export const sharingRulesOf = (tag: string | undefined): SharingRules | undefined =>
  rules.get((tag ?? '').replace(/_(monthly|annual)(_.*)?$/, '').replaceAll('_', ''));
