import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { withQuery } from '@/lib/urls';
import { lazySettings } from './lazySettings';

/** A suggested place. `terms` go from the smallest part to the largest: city, state, country. */
export interface PlacePrediction {
  place_id: string;
  description: string;
  terms: readonly { value: string }[];
}

export interface PlaceDetails {
  name: string;
  /** Street, city, postal code etc., each with its types. */
  address_components: readonly { long_name: string; types: readonly string[] }[];
}

interface PredictionRequest {
  input: string;
  types?: readonly string[];
  componentRestrictions?: { country: readonly string[] };
}

type PlacesCallback<Result> = (result: Result | null, status: string) => void;

declare const google: {
  maps: {
    places: {
      AutocompleteService: new () => {
        getPlacePredictions(request: PredictionRequest, callback: PlacesCallback<PlacePrediction[]>): void;
      };
      PlacesService: new (
        attributions: HTMLElement,
      ) => {
        getDetails(
          request: { placeId: string; fields: string[] },
          callback: PlacesCallback<PlaceDetails>,
        ): void;
      };
    };
  };
};

/**
 * Loads the script of the place search. Call it when a form opens: the script is large and would delay the
 * first search.
 */
export const loadPlaces = loadOnce(() =>
  injectScript({
    src: withQuery(lazySettings.PLACES_SCRIPT, {
      key: lazySettings.GOOGLE_API_KEY,
      libraries: 'places',
      language: 'en',
    }),
  }),
);

async function predict(request: PredictionRequest): Promise<PlacePrediction[]> {
  await loadPlaces();
  return new Promise((resolve, reject) => {
    new google.maps.places.AutocompleteService().getPlacePredictions(request, (predictions, status) => {
      if (status === 'OK' || status === 'ZERO_RESULTS') resolve(predictions ?? []);
      else reject(new Error(status));
    });
  });
}

export const findCities = (input: string, country: string): Promise<PlacePrediction[]> =>
  predict({ input, types: ['(cities)'], componentRestrictions: { country: [country] } });

export const findPlaces = (input: string): Promise<PlacePrediction[]> => predict({ input });

/** Returns undefined if the search service doesn't know the place or fails. */
export async function fetchPlaceDetails({
  place_id: placeId,
}: PlacePrediction): Promise<PlaceDetails | undefined> {
  await loadPlaces();
  const fields = ['name', 'address_components'];
  return new Promise((resolve) => {
    new google.maps.places.PlacesService(document.createElement('div')).getDetails(
      { placeId, fields },
      (details, status) => resolve(status === 'OK' && details ? details : undefined),
    );
  });
}
