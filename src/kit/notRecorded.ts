/** Props that hide the content of an element from the session recording service. */
export const notRecorded = { 'data-hj-suppress': true };
