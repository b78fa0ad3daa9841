import dayjs from 'dayjs';

const written = (pattern: string) => (date: string | Date | null | undefined) =>
  date && dayjs(date).isValid() ? dayjs(date).format(pattern) : '-';

/** "05/07/2026"; "-" for what has no end. */
export const dayOf = written('DD/MM/YYYY');

/** "07/2026". */
export const monthOf = written('MM/YYYY');
