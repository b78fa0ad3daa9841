import dayjs from 'dayjs';

const dateFormatter = (pattern: string) => (date: string | Date | null | undefined) =>
  date && dayjs(date).isValid() ? dayjs(date).format(pattern) : '-';

/** "05/07/2026", or "-" if there is no valid date. */
export const formatDay = dateFormatter('DD/MM/YYYY');

/** "07/2026", or "-" if there is no valid date. */
export const formatMonth = dateFormatter('MM/YYYY');
