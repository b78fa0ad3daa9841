import { errorMessage } from './AppError';

/** What a service says to programs: "DEVICE_NOT_FOUND", "no_code_found". */
const isCode = (message: string): boolean => !/\s/.test(message) && /_|^[A-Z]{2}/.test(message);

/** The words that a service has for people about why it refused; nothing when it has none. */
export function messageForPeople(failure: unknown): string | undefined {
  const message = errorMessage(Object(failure).data);
  return message && !isCode(message) ? message : undefined;
}
