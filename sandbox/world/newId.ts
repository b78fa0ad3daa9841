import { state } from '../state.ts';

/** The number of a new record, whatever its kind. Seeds stay below it, so none ever meets another. */
export const newId = (): number => ++state.lastId;
