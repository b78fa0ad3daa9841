/** Given to an element, keeps what stands in it from the service that records sessions. */
export const unrecorded = { 'data-hj-suppress': true };
