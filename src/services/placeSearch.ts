import { withQuery } from '@/lib/address';
import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { lazySettings } from './lazySettings';

/** A place that the search suggests. The terms go from the smallest part to the largest: city, state, country. */
export interface PlacePrediction {
  place_id: string;
  description: string;
  terms: readonly { value: string }[];
}

export interface PlaceDetails {
  name: string;
  /** Street, city, postal code and the like, each with what it is. */
  address_components: readonly { long_name: string; types: readonly string[] }[];
}

interface PredictionRequest {
  input: string;
  types?: readonly string[];
  componentRestrictions?: { country: readonly string[] };
}

type Answer<Result> = (result: Result | null, status: string) => void;

declare const google: {
  maps: {
    places: {
      AutocompleteService: new () => {
        getPlacePredictions(request: PredictionRequest, callback: Answer<PlacePrediction[]>): void;
      };
      PlacesService: new (
        attributions: HTMLElement,
      ) => {
        getDetails(request: { placeId: string; fields: string[] }, callback: Answer<PlaceDetails>): void;
      };
    };
  };
};

/** For a form that will search for places: the script is large, and the first search shouldn't wait for it. */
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

/** The cities of a country that fit a text. Fails when the search service doesn't answer, or refuses to. */
export const findCities = (input: string, country: string): Promise<PlacePrediction[]> =>
  predict({ input, types: ['(cities)'], componentRestrictions: { country: [country] } });

/** Any places in the world that fit a text. Fails when the search service can't be reached. */
export const findPlaces = (input: string): Promise<PlacePrediction[]> => predict({ input });

/** Nothing when the service doesn't say. */
export async function placeDetails({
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
