import { type KeyboardEvent, useEffect, useId, useRef, useState } from 'react';
import { latestOnly } from '@/lib/latestOnly';
import { withTimeout } from '@/lib/withTimeout';
import { loadPlaces, type PlacePrediction } from '@/services/placeSearch';

interface PlaceSearch {
  find: (text: string) => Promise<PlacePrediction[]>;
  onChoose: (place: PlacePrediction) => void;
  /** Called with the typed text when the search fails or takes too long, so that the user can still continue. */
  onUnavailable?: (text: string) => void;
}

export const placeNameOf = ({ terms }: PlacePrediction): string => terms[0]?.value ?? '';

/** Autocomplete for places. Returns the props of the text field and of its `PlaceSuggestions`. */
export function usePlaceSearch({ find, onChoose, onUnavailable }: PlaceSearch) {
  const id = useId();
  const [latestSearch] = useState(latestOnly);
  const [typedText, setTypedText] = useState('');
  const [places, setPlaces] = useState<PlacePrediction[]>([]);
  const [markedIndex, setMarkedIndex] = useState(-1);
  const hasLostFocus = useRef(false);
  const isOpen = places.length > 0;

  useEffect(() => {
    if (mayLoadOutsideScripts()) loadPlaces().catch(console.warn);
    return latestSearch.cancel;
  }, [latestSearch]);

  const close = () => {
    latestSearch.cancel();
    setPlaces([]);
    setMarkedIndex(-1);
  };

  const choose = (place: PlacePrediction) => {
    close();
    onChoose(place);
  };

  /** Chooses the place whose full name was typed, if only one matches. */
  const chooseExactMatch = (name: string, foundPlaces: readonly PlacePrediction[]) => {
    const [match, ...otherMatches] = foundPlaces.filter(
      (place) => placeNameOf(place).toLowerCase() === name.toLowerCase(),
    );
    if (match && otherMatches.length === 0) choose(match);
  };

  const lookFor = async (text: string) => {
    const name = text.trim();
    setTypedText(name);
    hasLostFocus.current = false;
    const isCurrent = latestSearch.start();
    if (!name) return close();
    try {
      const response = find(text);
      // The search service never responds if a part of its script couldn't be loaded.
      if (!(await withTimeout(response)) && isCurrent()) onUnavailable?.(name);
      const foundPlaces = [...new Map((await response).map((place) => [place.description, place])).values()];
      if (!isCurrent()) return;
      if (hasLostFocus.current) return chooseExactMatch(name, foundPlaces);
      setPlaces(foundPlaces);
      setMarkedIndex(-1);
    } catch (failure) {
      console.warn("Places can't be searched", failure);
      if (isCurrent()) onUnavailable?.(name);
    }
  };

  const handleKeyDown = (event: KeyboardEvent) => {
    const keyActions: Record<string, () => void> = {
      ArrowDown: () => setMarkedIndex((markedIndex + 1) % places.length),
      ArrowUp: () => setMarkedIndex(((markedIndex + places.length + 1) % (places.length + 1)) - 1),
      Enter: () => choose(places[Math.max(markedIndex, 0)] as PlacePrediction),
      Escape: close,
    };
    const action = isOpen && keyActions[event.key];
    if (!action) return;
    event.preventDefault();
    event.stopPropagation();
    action();
  };

  /** If a search is still pending, `lookFor` chooses the place when the response arrives. */
  const handleBlur = () => {
    hasLostFocus.current = true;
    chooseExactMatch(typedText, places);
    setPlaces([]);
    setMarkedIndex(-1);
  };

  return {
    lookFor,
    field: {
      role: 'combobox',
      autoComplete: 'off',
      'aria-autocomplete': 'list',
      'aria-expanded': isOpen,
      'aria-controls': id,
      'aria-activedescendant': markedIndex < 0 ? undefined : `${id}-${markedIndex}`,
      onKeyDown: handleKeyDown,
      onBlur: handleBlur,
    },
    suggestions: { id, typed: typedText, places, marked: markedIndex, onChoose: choose },
  } as const;
}
