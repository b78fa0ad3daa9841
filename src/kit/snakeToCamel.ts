/** Offered to features: "click_store_menu" becomes "clickStoreMenu"; letters that are already capital stay so. */
export const snakeToCamel = (text: string): string => {
  const [first = '', ...others] = text.split('_');
  return first + others.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join('');
};
