/** Selects what people press. */
export const PRESSABLE = 'a, button, [role="button"]';
