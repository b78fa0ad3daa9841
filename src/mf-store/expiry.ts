import dayjs from 'dayjs';

const written = (pattern: string) => (date: string | Date | null | undefined) =>
  date && dayjs(date).isValid() ? dayjs(date).format(pattern) : '-';

/** "05/07/2026", or "-" if there is no valid date. */
export const dayOf = written('DD/MM/YYYY');

/** "07/2026", or "-" if there is no valid date. */
export const monthOf = written('MM/YYYY');
