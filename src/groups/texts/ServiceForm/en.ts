const texts = {
  allPlans: 'All Plans',
  plans: 'Plans',
  plansPlaceholder: 'Select a plan',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    ServiceForm: typeof texts;
  }
}
