/** Mivelo's fee on the price of a slot, in cents. Free groups have no fee. */
export const feeFor = (price: number): number => (price === 0 ? 0 : Math.round(price * 0.08) + 49);
