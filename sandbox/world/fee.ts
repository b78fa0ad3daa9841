/** What Mivelo adds to the price of a slot, in whole cents. A free group stays free. */
export const feeFor = (price: number): number => (price === 0 ? 0 : Math.round(price * 0.08) + 49);
