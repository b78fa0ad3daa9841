import { expect, it } from 'vitest';
import { coversFor } from './coverLibrary';

it('returns each cover once, those of the plan before those of the service', () => {
  const [spotify, apple] = [coversFor('spotify'), coversFor('apple_music')];
  expect([spotify.length, apple.length]).toEqual([6, 2]);
  expect(coversFor('spotify', 'family_group')).toEqual(spotify);
  expect(coversFor('apple_music', 'spotify')).toEqual([...apple, ...spotify]);
  expect(coversFor(undefined, 'constructor', 'custom')).toEqual([]);
});
