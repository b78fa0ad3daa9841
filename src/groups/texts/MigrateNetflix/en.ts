const texts = {
  title: 'Migrate Netflix',
  Details: {
    description:
      'We are renewing Netflix groups! There have been some important changes, so to ensure the best experience for admins and joiners, we offer the possibility to migrate to the new sharing options!',
    list: {
      title: 'Just 3 simple steps',
      description_1: "Click on 'Continue'",
      description_2: 'Select the new plan that best suits your needs',
      description_3: 'Select the joiners you want to keep from your current Netflix group',
    },
  },
  SelectPlan: {
    title: 'Select a plan',
    description: 'Select the plan that best suits your needs',
    maxUser: 'Slots for members: {{totalSlots}}',
    month: 'month',
    duration: { MONTHLY: 'Monthly subscription', ANNUAL: 'Annual subscription' },
  },
  Joiners: {
    description: 'Select joiners',
    chosen:
      "Slots taken: {{members}}/{{totalSlots}}. Whoever you don't choose loses their slot in the group.",
    button: 'Migrate',
  },
  LeaveOut: {
    title: 'Leave someone out?',
    description: "Whoever doesn't move to the new plan loses their slot in the group:\n&&",
  },
  Success: {
    title: 'Post migrated successfully!',
    description:
      "You will find your group in the 'Created' section with the selected joiners, along with the new price and the renewal date of the previous group.",
    button: 'Go to the group',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    MigrateNetflix: typeof texts;
  }
}
