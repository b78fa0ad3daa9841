/** Given to an element, keeps what stands in it from the service that records sessions. */
export const notRecorded = { 'data-hj-suppress': true };
