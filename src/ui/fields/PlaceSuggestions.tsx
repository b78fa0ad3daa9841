import { useEffect, useRef } from 'react';
import { GoogleIcon } from '@/icons/GoogleIcon';
import type { PlacePrediction } from '@/services/placeSearch';
import './PlaceSuggestions.css';

interface PlaceSuggestionsProps {
  id: string;
  typed: string;
  places: readonly PlacePrediction[];
  /** The place that the arrow keys have reached, or -1. */
  marked: number;
  onChoose: (place: PlacePrediction) => void;
  /** What is looked for. */
  label: string;
}

/** The part of a suggestion that was typed, in bold. */
function Highlighted({ text, typed }: { text: string; typed: string }) {
  const start = text.toLowerCase().indexOf(typed.toLowerCase());
  const end = start + typed.length;
  if (start < 0) return text;
  return (
    <span>
      {text.slice(0, start)}
      <b>{text.slice(start, end)}</b>
      {text.slice(end)}
    </span>
  );
}

/** The list under a field of `usePlaceSearch`. */
export function PlaceSuggestions({ id, typed, places, marked, onChoose, label }: PlaceSuggestionsProps) {
  const paper = useRef<HTMLDivElement>(null);
  const isOpen = places.length > 0;

  // In a modal, or above a phone's keyboard, it may lie out of view.
  useEffect(() => {
    if (isOpen) paper.current?.scrollIntoView?.({ block: 'nearest' });
  }, [isOpen]);

  return (
    <div ref={paper} className="PlaceSuggestions" hidden={!isOpen}>
      <div id={id} role="listbox" aria-label={label}>
        {places.map((place, index) => (
          <button
            key={place.description}
            type="button"
            id={`${id}-${index}`}
            role="option"
            aria-selected={index === marked}
            tabIndex={-1}
            // The field keeps the focus.
            onPointerDown={(event) => event.preventDefault()}
            onMouseDown={(event) => event.preventDefault()}
            onClick={() => onChoose(place)}
          >
            <Highlighted text={place.description} typed={typed} />
          </button>
        ))}
      </div>
      <GoogleIcon aria-label="Google" fontSize="small" />
    </div>
  );
}
