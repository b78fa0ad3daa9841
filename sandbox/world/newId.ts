import { state } from '../state.ts';

/** Id of a new record, unique across all kinds of records. Seeds have lower ids. */
export const newId = (): number => ++state.lastId;
