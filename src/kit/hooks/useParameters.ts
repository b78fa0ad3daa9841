import { useCallback, useMemo } from 'react';
import { useLocation } from 'react-router';
import { useUpdateHistoryEntry } from './useUpdateHistoryEntry';

type Changes = Record<string, string | readonly string[] | null | undefined>;

const readerOf = (parameters: URLSearchParams) => ({
  text: (name: string): string => parameters.get(name) ?? '',
  /** Links write a list either as a repeated parameter or with commas. */
  list: (name: string): string[] =>
    parameters.getAll(name).flatMap((value) => value.split(',').filter(Boolean)),
});
type Reader = ReturnType<typeof readerOf>;

/**
 * Query parameters of the page. They survive a reload and are part of a copied link.
 *
 *     const { text, list, setParameters } = useParameters();
 *     text('q'), list('tags')
 *     setParameters({ q: 'music', tags: ['netflix', 'spotify'], direction: undefined })
 *     setParameters((latest) => ({ tags: [...latest.list('tags'), 'disney'] }))
 *
 * Empty values remove their parameter. Other parameters and the state of `useLocationState` stay the same.
 */
export function useParameters() {
  const { search } = useLocation();
  const updateHistoryEntry = useUpdateHistoryEntry();

  const setParameters = useCallback(
    (update: Changes | ((latest: Reader) => Changes)) =>
      updateHistoryEntry(({ parameters }) => {
        const changes = typeof update === 'function' ? update(readerOf(parameters)) : update;
        for (const [name, value] of Object.entries(changes)) {
          if (value?.length) parameters.set(name, String(value));
          else parameters.delete(name);
        }
      }),
    [updateHistoryEntry],
  );

  return useMemo(
    () => ({ ...readerOf(new URLSearchParams(search)), setParameters }),
    [search, setParameters],
  );
}
