import { type KeyboardEvent, useEffect, useId, useRef, useState } from 'react';
import { latestOnly } from '@/lib/latestOnly';
import { loadPlaces, type PlacePrediction } from '@/services/placeSearch';

interface PlaceSearch {
  find: (text: string) => Promise<PlacePrediction[]>;
  onChoose: (place: PlacePrediction) => void;
  /** The service can't be reached: nobody is kept out because of that. */
  onUnanswered?: (text: string) => void;
}

export const firstTerm = ({ terms }: PlacePrediction): string => terms[0]?.value ?? '';

/** Suggests places while somebody types: what the text field and its list of suggestions need. */
export function usePlaceSearch({ find, onChoose, onUnanswered }: PlaceSearch) {
  const id = useId();
  const [search] = useState(latestOnly);
  const [typed, setTyped] = useState('');
  const [places, setPlaces] = useState<PlacePrediction[]>([]);
  const [marked, setMarked] = useState(-1);
  const hasLeft = useRef(false);
  const isOpen = places.length > 0;

  useEffect(() => {
    if (mayLoadOutsideScripts()) loadPlaces().catch(console.warn);
    return search.cancel;
  }, [search]);

  const close = () => {
    search.cancel();
    setPlaces([]);
    setMarked(-1);
  };

  const choose = (place: PlacePrediction) => {
    close();
    onChoose(place);
  };

  /** Whoever has typed a whole name doesn't have to press it too. */
  const takeWhole = (name: string, found: readonly PlacePrediction[]) => {
    const [whole, ...others] = found.filter((place) => firstTerm(place).toLowerCase() === name.toLowerCase());
    if (whole && others.length === 0) choose(whole);
  };

  const lookFor = async (text: string) => {
    const name = text.trim();
    setTyped(name);
    hasLeft.current = false;
    const isCurrent = search.start();
    if (!name) return close();
    try {
      const found = [...new Map((await find(text)).map((place) => [place.description, place])).values()];
      if (!isCurrent()) return;
      if (hasLeft.current) return takeWhole(name, found);
      setPlaces(found);
      setMarked(-1);
    } catch (failure) {
      console.warn("Places can't be searched", failure);
      if (isCurrent()) onUnanswered?.(name);
    }
  };

  const moveOn = (event: KeyboardEvent) => {
    const steps: Record<string, () => void> = {
      ArrowDown: () => setMarked((marked + 1) % places.length),
      ArrowUp: () => setMarked(((marked + places.length) % (places.length + 1)) - 1),
      Enter: () => choose(places[Math.max(marked, 0)] as PlacePrediction),
      Escape: close,
    };
    const step = isOpen && steps[event.key];
    if (!step) return;
    event.preventDefault();
    event.stopPropagation();
    step();
  };

  /** Whoever is faster than the search is done, too. */
  const leave = () => {
    hasLeft.current = true;
    takeWhole(typed, places);
    setPlaces([]);
    setMarked(-1);
  };

  return {
    lookFor,
    field: {
      role: 'combobox',
      autoComplete: 'off',
      'aria-autocomplete': 'list',
      'aria-expanded': isOpen,
      'aria-controls': id,
      'aria-activedescendant': marked < 0 ? undefined : `${id}-${marked}`,
      onKeyDown: moveOn,
      onBlur: leave,
    },
    suggestions: { id, typed, places, marked, onChoose: choose },
  } as const;
}
