import { withQuery } from './address';
import { injectScript } from './injectScript';
import { readyOnce } from './readyOnce';
import { settings } from './settings';

/** A place that the search suggests. The terms go from the smallest part to the largest: city, state, country. */
export interface PlacePrediction {
  description: string;
  terms: readonly { value: string }[];
}

interface PredictionRequest {
  input: string;
  types: readonly string[];
  componentRestrictions: { country: readonly string[] };
}

declare const google: {
  maps: {
    places: {
      AutocompleteService: new () => {
        getPlacePredictions(
          request: PredictionRequest,
          callback: (predictions: PlacePrediction[] | null, status: string) => void,
        ): void;
      };
    };
  };
};

/** For a form that will search for places: the script is large, and the first search shouldn't wait for it. */
export const loadPlaces = readyOnce(() =>
  injectScript({
    src: withQuery(settings.PLACES_SCRIPT, {
      key: settings.GOOGLE_API_KEY,
      libraries: 'places',
      language: 'en',
    }),
  }),
);

/** The cities of a country that fit a text. Fails when the search service can't be reached. */
export async function findCities(input: string, country: string): Promise<PlacePrediction[]> {
  await loadPlaces();
  const request = { input, types: ['(cities)'], componentRestrictions: { country: [country] } };
  return new Promise((resolve) => {
    new google.maps.places.AutocompleteService().getPlacePredictions(request, (predictions, status) =>
      resolve(status === 'OK' ? (predictions ?? []) : []),
    );
  });
}
