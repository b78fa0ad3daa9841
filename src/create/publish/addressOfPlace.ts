import type { VaultItem } from '@/kit/credentials/credentialKinds';
import type { PlaceDetails } from '@/services/placeSearch';

/** The towns of a place, the one that people write on a letter first. */
const CITY_TYPES = ['locality', 'administrative_area_level_3', 'administrative_area_level_2'];

/** What the search has found of an address, as the members of a plan have to name it. Without a place there is none. */
export function addressOfPlace(parts: PlaceDetails['address_components'] | undefined): Partial<VaultItem> {
  if (!parts) return { street: '', city: '', cap: '' };
  const nameOf = (type: string) => parts.find(({ types }) => types.includes(type))?.long_name;
  const found = {
    street: [nameOf('route'), nameOf('street_number')].filter(Boolean).join(' '),
    city: CITY_TYPES.map(nameOf).find(Boolean),
    cap: nameOf('postal_code'),
  };
  return Object.fromEntries(Object.entries(found).filter(([, value]) => value));
}
