/** What a screen reader calls the buttons that show an icon only. */
const texts = {
  back: 'Back',
  close: 'Close',
  retry: 'Try again',
  password: 'toggle password visibility',
  month: 'Month',
  year: 'Year',
  previousMonth: 'Previous month',
  nextMonth: 'Next month',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    IconName: typeof texts;
  }
}
