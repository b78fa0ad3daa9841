const steps = ['date', 'calendar', 'slot', 'postInfo', 'payment', 'paymentStatus'] as const;

/** Steps of the booking. The query parameter `modal` has the same values. */
export type Step = (typeof steps)[number];

/**
 * Initial steps for the query parameter `modal`. Falls back to the selection of a date if the step is
 * unknown, or if it requires a date and there is none.
 */
export function initialSteps(name: string, hasDate: boolean): Step[] {
  if (!name) return [];
  const step = steps.find((one) => one === name);
  const isAvailable = step === 'calendar' || hasDate;
  return step && step !== 'date' && isAvailable ? ['date', step] : ['date'];
}
