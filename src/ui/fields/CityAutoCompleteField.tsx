import { observer } from 'mobx-react-lite';
import { type KeyboardEvent, useEffect, useId, useState } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { GoogleIcon } from '@/icons/GoogleIcon';
import { latestOnly } from '@/services/latest';
import { findCities, loadPlaces, type PlacePrediction } from '@/services/places';
import { TextField, type TextFieldProps } from './TextField';
import './CityAutoCompleteField.css';

interface CityAutoCompleteFieldProps extends Omit<TextFieldProps, 'value' | 'onChange' | 'type'> {
  country: string;
  /** The code of the state in which the city lies. */
  state: string;
  /** The city chosen so far. */
  value: string;
  /** Gets the city, or an empty text while there is none that fits. */
  onChangeCity: (city: string) => void;
}

const cityOf = ({ terms }: PlacePrediction): string => terms[0]?.value ?? '';

const liesIn = (state: string, { terms }: PlacePrediction): boolean =>
  !terms[1] || terms[1].value.toLowerCase() === state.toLowerCase();

/** The part of a suggestion that was typed, in bold. */
function Highlighted({ text, typed }: { text: string; typed: string }) {
  const start = text.toLowerCase().indexOf(typed.trim().toLowerCase());
  const end = start + typed.trim().length;
  if (start < 0) return text;
  return (
    <span>
      {text.slice(0, start)}
      <b>{text.slice(start, end)}</b>
      {text.slice(end)}
    </span>
  );
}

/** Looks for a city of a country's state. */
export const CityAutoCompleteField = observer(function CityAutoCompleteField({
  country,
  state,
  value,
  onChangeCity,
  error,
  helperText,
  ...field
}: CityAutoCompleteFieldProps) {
  const listId = useId();
  const [search] = useState(latestOnly);
  const [typed, setTyped] = useState(value);
  const [found, setFound] = useState<PlacePrediction[]>([]);
  const [marked, setMarked] = useState(-1);
  const [isElsewhere, setElsewhere] = useState(false);
  const isOpen = found.length > 0;

  useEffect(() => {
    loadPlaces().catch(console.warn);
  }, []);

  const close = () => {
    search.cancel();
    setFound([]);
    setMarked(-1);
  };

  const choose = (place: PlacePrediction) => {
    const fits = liesIn(state, place);
    close();
    setTyped(cityOf(place));
    setElsewhere(!fits);
    onChangeCity(fits ? cityOf(place) : '');
  };

  const lookFor = async (text: string) => {
    setTyped(text);
    setElsewhere(false);
    onChangeCity('');
    const isCurrent = search.start();
    if (!text.trim()) return close();
    try {
      const places = await findCities(`${state} ${text}`, country);
      if (!isCurrent()) return;
      setFound([...new Map(places.map((place) => [place.description, place])).values()]);
      setMarked(-1);
    } catch (failure) {
      console.warn("Places can't be searched", failure);
      // Nobody is kept out because an outside service is down.
      if (isCurrent()) onChangeCity(text.trim());
    }
  };

  const moveOn = (event: KeyboardEvent) => {
    const steps: Record<string, () => void> = {
      ArrowDown: () => setMarked((marked + 1) % found.length),
      ArrowUp: () => setMarked(((marked + found.length) % (found.length + 1)) - 1),
      Enter: () => choose(found[Math.max(marked, 0)] as PlacePrediction),
      Escape: close,
    };
    const step = isOpen && steps[event.key];
    if (!step) return;
    event.preventDefault();
    event.stopPropagation();
    step();
  };

  /** Whoever has typed a whole name doesn't have to press it too. */
  const leave = () => {
    const whole = found.find((place) => cityOf(place).toLowerCase() === typed.trim().toLowerCase());
    if (whole) choose(whole);
    else close();
  };

  return (
    <div className="CityAutoCompleteField">
      <TextField
        {...field}
        value={typed}
        error={isElsewhere || error}
        helperText={isElsewhere ? LanguageStore.get('CityAutoCompleteField.Errors.state') : helperText}
        role="combobox"
        autoComplete="off"
        aria-autocomplete="list"
        aria-expanded={isOpen}
        aria-controls={listId}
        aria-activedescendant={marked < 0 ? undefined : `${listId}-${marked}`}
        onChange={({ target }) => void lookFor(target.value)}
        onKeyDown={moveOn}
        onBlur={leave}
      />
      <div className="CityAutoCompleteField--paper" hidden={!isOpen}>
        <div
          id={listId}
          role="listbox"
          aria-label={LanguageStore.get('LoginOrSignup.CompleteSignup.cityResidence')}
        >
          {found.map((place, index) => (
            <button
              key={place.description}
              type="button"
              id={`${listId}-${index}`}
              role="option"
              aria-selected={index === marked}
              tabIndex={-1}
              // The field keeps the focus.
              onPointerDown={(event) => event.preventDefault()}
              onMouseDown={(event) => event.preventDefault()}
              onClick={() => choose(place)}
            >
              <Highlighted text={place.description} typed={typed} />
            </button>
          ))}
        </div>
        <GoogleIcon aria-label="Google" fontSize="small" />
      </div>
    </div>
  );
});
