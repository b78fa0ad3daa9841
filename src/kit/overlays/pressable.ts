/** CSS selector of clickable elements. */
export const PRESSABLE = 'a, button, [role="button"]';
