import { urlPath, withQuery } from '@/lib/urls';
import { networkClient } from '@/services/clients';
import { GroupPart } from './GroupPart';

interface SuggestedPerson {
  id: number;
  name: string;
  surname: string;
  image?: string;
}

/** Offered to features: people that the service suggests to the group's members and to its owner. */
export class SuggestedPeople extends GroupPart {
  suggestions: { joiner?: SuggestedPerson[]; admin?: SuggestedPerson[] } = {};

  getSuggestionsJoiner(): Promise<boolean> {
    return this.getSuggestions('joiner');
  }

  getSuggestionsAdmin(): Promise<boolean> {
    return this.getSuggestions('admin');
  }

  private async getSuggestions(kind: 'joiner' | 'admin'): Promise<boolean> {
    const { id } = this.group;
    if (!id) return false;
    const path = withQuery(urlPath`/suggested/${id}`, { byAdmin: kind === 'admin' });
    const request = networkClient.get<Record<string, SuggestedPerson>>(path);
    const isLoaded = await this.trackRequest(`suggestions ${kind}`, request, (people) => {
      this.suggestions[kind] = Object.values(people ?? {});
    });
    return isLoaded === true;
  }
}
