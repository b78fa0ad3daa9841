/** Remote settings switch something on with a number above 0; any other text is off. */
export const isConfigurationOn = (value: unknown): boolean => Number(value) > 0;
