/** Offered to features: converts "click_store_menu" to "clickStoreMenu". Existing capitals are kept. */
export const snakeToCamel = (text: string): string => {
  const [first = '', ...others] = text.split('_');
  return first + others.map((word) => word.charAt(0).toUpperCase() + word.slice(1)).join('');
};
