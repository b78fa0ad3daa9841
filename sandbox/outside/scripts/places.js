// Stands in for the place search. It knows a few cities of each state that the sandbox offers.
(() => {
  const cities = {
    CA: ['Los Angeles', 'San Francisco', 'San Diego', 'San Jose', 'Sacramento', 'Oakland'],
    FL: ['Miami', 'Orlando', 'Tampa', 'Jacksonville', 'Tallahassee'],
    IL: ['Chicago', 'Springfield', 'Naperville', 'Peoria'],
    NY: ['New York', 'Buffalo', 'Rochester', 'Albany', 'Syracuse'],
    TX: ['Houston', 'Austin', 'Dallas', 'San Antonio', 'El Paso'],
    WA: ['Seattle', 'Spokane', 'Tacoma', 'Olympia', 'Springfield'],
  };
  const places = Object.entries(cities).flatMap(([state, names]) =>
    names.map((name) => ({
      description: `${name}, ${state}, USA`,
      terms: [name, state, 'USA'].map((value) => ({ value })),
    })),
  );

  class AutocompleteService {
    getPlacePredictions({ input }, callback) {
      const words = input.toLowerCase().split(/\s+/).filter(Boolean);
      const found = places.filter(({ description }) => {
        const parts = description.toLowerCase().split(/[\s,]+/);
        return words.every((word) => parts.some((part) => part.startsWith(word)));
      });
      setTimeout(callback, 120, found.slice(0, 5), found.length > 0 ? 'OK' : 'ZERO_RESULTS');
    }
  }

  window.google = { ...window.google, maps: { places: { AutocompleteService } } };
})();
