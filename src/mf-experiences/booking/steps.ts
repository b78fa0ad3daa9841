const steps = ['date', 'calendar', 'slot', 'postInfo', 'payment', 'paymentStatus'] as const;

/** The steps of a booking, as the address names them. */
export type Step = (typeof steps)[number];

/** The way to the step that an address names. What comes after the date needs one of the experience. */
export function wayTo(name: string, hasDate: boolean): Step[] {
  if (!name) return [];
  const step = steps.find((one) => one === name);
  const isOpen = step === 'calendar' || hasDate;
  return step && step !== 'date' && isOpen ? ['date', step] : ['date'];
}
