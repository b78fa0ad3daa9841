export const PRESSABLE = 'a, button, [role="button"]';
